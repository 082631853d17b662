import { t } from '@/i18n';

import { Alert } from '../alert';
import type { RequestError } from '../requests';

export type InappropriateKind = 'image' | 'text';

const KINDS: Record<number, InappropriateKind | undefined> = { 406: 'image', 403: 'text' };

const MESSAGES: Record<InappropriateKind, string> = {
  image: 'feeds.postImageError.message',
  text: 'feeds.inapropriateTextError.message',
};

/** What the platform refused a post or a comment for, when it judged its content. */
export const getInapropriateErrors = (error: unknown): InappropriateKind | undefined =>
  KINDS[(error as RequestError | null | undefined)?.response?.status ?? 0];

export const getAlertMessage = (kind: InappropriateKind | undefined): string | undefined =>
  kind && MESSAGES[kind] && t(MESSAGES[kind]);

/** Tells a member why the platform refused a post and offers to drop it. */
export function openInapropriateContentAlert(
  kind: InappropriateKind | undefined,
  onDiscard?: () => void,
  onRemoveImage?: () => void,
  afterDiscard?: () => void,
): void {
  const discard = () => {
    onDiscard?.();
    afterDiscard?.();
    if (kind === 'image') onRemoveImage?.();
  };
  Alert.alert?.(t('feeds.postImageError.title'), getAlertMessage(kind), [
    { text: t('discardPost'), onPress: discard },
    { text: t('ok') },
  ]);
}
