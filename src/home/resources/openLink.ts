import { tracker } from '@/core/tracker';
import { openUrl } from '@/core/utils/links';

import type { ResourceLink } from './types';

export function openLink({ id, url }: ResourceLink, from: 'feeds' | 'resourcesList'): void {
  tracker.logEvent('resources', { event: 'goToResourceLinkItem', from, id });
  openUrl(url);
}
