import type { CurrentUser, Filter } from '@/core/types';
import { t } from '@/i18n';

type Named = { name?: string } | null | undefined;

/** What an audience is called for this member: their own company, department or place by its name. */
export function getFilterName(
  filter: Filter | null | undefined,
  user: CurrentUser,
  isFernwise = false,
): string {
  if (!filter) return '';
  const displayName = String(filter.displayName ?? '');
  const company = user.company as Named;
  const region = user.region as Named;
  const names: Record<string, string | null | undefined> = {
    all: t('all'),
    company: company ? (isFernwise ? company.name : t('everyone')) : '',
    department: user.department,
    location: user.location as string | undefined,
    region: region?.name,
  };
  return names[filter.referenceName ?? ''] || displayName;
}
