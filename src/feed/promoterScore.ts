import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { global } from '@/core/sessionRecord';
import type { CurrentUser } from '@/core/types';
import { i18n } from '@/i18n';
import { DeviceInfo } from '@/platform/device';
import { promoterScore } from '@/platform/promoterScore';

interface Conditions {
  user?: CurrentUser | null;
  isWootricEnabled?: unknown;
  isMonthOrMoreOnPlatform?: boolean;
}

const idOf = ({ userIdExternal, userId }: CurrentUser) => String(userIdExternal || userId || '');

function propertiesOf(user: CurrentUser): Record<string, string | number> {
  const { dateRegistered = 0, lastLogin } = user;
  return {
    role: user.role || 'user',
    company: (user.company as { name?: string } | null | undefined)?.name || '',
    company_id: user.companyId || '',
    partner: user.partnerName || 'Tavlin',
    last_login_date: (lastLogin as string | number | null | undefined) || 0,
    mobile_version: DeviceInfo.readableVersion,
    client: 'mobile',
    date_registered: dayjs.unix(dateRegistered).format(DATE_FORMATS.fullSlash),
    user_id: idOf(user),
  };
}

/** The satisfaction survey, for members who know the programme; its service decides when it shows. */
export class PromoterScoreService {
  static enableService = false;

  static configure({ user, isWootricEnabled, isMonthOrMoreOnPlatform }: Conditions): void {
    const isLive = global.systemEnvironment.environment === 'live';
    this.enableService = Boolean(
      user && isWootricEnabled === true && isMonthOrMoreOnPlatform && isLive,
    );
    if (!this.enableService || !user) return;
    promoterScore.configure();
    promoterScore.setUserId(idOf(user));
    promoterScore.setUserProperties(propertiesOf(user));
    promoterScore.setLanguage(i18n.currentLocale());
  }

  static enableSurvey(): void {
    if (this.enableService) promoterScore.show();
  }
}
