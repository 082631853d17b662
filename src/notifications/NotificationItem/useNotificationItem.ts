import dayjs from 'dayjs';

import { useMinute } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { fromNow } from '@/core/utils/fromNow';
import { getLinkURL, openUrl } from '@/core/utils/links';
import { numberWithCommas } from '@/core/utils/numbers';
import { parseNotificationMessage } from '@/core/utils/parsers';
import { hasUrlInStr } from '@/core/utils/validation';

import { NOTIFICATIONS_WITH_DEFAULT_AVATAR } from '../constants';
import type { NotificationRecord } from '../types';
import { Value } from '../Value';

/** Their pictures are no portraits. */
const NOT_ROUNDED_IMAGE_TYPES = ['user_reward_grant'];

export interface NotificationItemProps {
  info: NotificationRecord;
  markAsClicked: (item: NotificationRecord) => void;
  /** Opens what the notification is about. */
  action?: (item: NotificationRecord) => void;
}

function getPicture({ notificationType = '', imageUrl, notificationIcon }: NotificationRecord) {
  const isAvatar = NOTIFICATIONS_WITH_DEFAULT_AVATAR.includes(notificationType);
  return {
    notificationImage: imageUrl || (isAvatar ? undefined : notificationIcon) || undefined,
    hasBorderRadius:
      isAvatar || (Boolean(imageUrl) && !NOT_ROUNDED_IMAGE_TYPES.includes(notificationType)),
  };
}

function getText({ notificationMessage }: NotificationRecord) {
  const { template, values } = notificationMessage ?? {};
  if (!template) return null;
  const amount = values?.new_target_amount as number | string | undefined;
  const shown = amount ? { ...values, new_target_amount: numberWithCommas(amount) } : values;
  return parseNotificationMessage(template, shown, Value).fullText;
}

const getFormattedDate = (dateTime?: string) => (dateTime ? fromNow(dayjs(dateTime)) : '');

export const WithNotificationItemBase = withLogic(function useNotificationItem(
  props: NotificationItemProps,
) {
  const { info, markAsClicked, action } = props;
  useMinute();
  const i18n = useTranslator();
  const picture = getPicture(info);
  const clicked = Boolean(info.clicked);
  return {
    i18n,
    clicked,
    ...picture,
    isImageSvg: Boolean(picture.notificationImage?.includes('.svg')),
    notificationUserName: String(info.notificationMessage?.values?.userString ?? ''),
    text: getText(info),
    getFormattedDate,
    onNotificationPress() {
      if (!clicked) markAsClicked(info);
      action?.(info);
      const [address] = hasUrlInStr(info.notificationMessage?.template) ?? [];
      if (address) openUrl(getLinkURL(address));
    },
  };
});
