/*
 * Shows a pressable row with the count of unread priority notifications, which leads to the
 * notifications route. The hook reads the count from the store and hands it to the view through
 * withLogic, together with the translator and the press handler. The view decides whether there is
 * anything to draw.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { AnimateNumber, Text } from '@/ui';

import { Circle } from '../PriorityNotifications/Circle';
import { getUnreadPriorityCount } from '../selectors';

interface Props {
  navigation: AppNavigation;
  /**
   * Keeps the banner away while true; left out, it counts as false.
   */
  isLoadingData?: boolean;
}

const WithPriorityNotificationFeedBannerBase = withLogic(function useFeedBanner({
  navigation,
}: Props) {
  // A count that is not known yet becomes 0, which hides the banner just as a real 0 does.
  return {
    i18n: useTranslator(),
    count: useAppSelector(getUnreadPriorityCount) ?? 0,
    onPress: () => navigateFrom(navigation, ROUTES.notifications()),
  };
});

/** Tells in a feed how many important updates are unread. */
export const PriorityNotificationFeedBanner = WithPriorityNotificationFeedBannerBase(
  function PriorityNotificationFeedBanner({ i18n, count, isLoadingData = false, onPress }) {
    // The whole row goes, not just the number: a count of 0 draws nothing, a count of 1 draws it.
    if (isLoadingData || count <= 0) return null;
    return (
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.banner, { backgroundColor: baseColors.white }]}
      >
        <Circle>
          <AnimateNumber value={count} style={[appFonts.lgBold, { color: baseColors.white }]} />
        </Circle>
        <View style={styles.texts}>
          <Text size="mdBold" color={baseColors.danger}>
            {i18n.t('notification.priorityNotification.title')}
          </Text>
          <Text size="smRegular" color={baseColors.danger}>
            {i18n.t('notification.priorityNotification.subtitle')}
          </Text>
        </View>
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
  },
  texts: { flex: 1 },
});
