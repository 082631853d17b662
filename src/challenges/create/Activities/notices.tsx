/*
 * Opens the shared info modal for two moments in choosing activities: when no more fit, and when
 * the goal asks for a lot. Both push the same route with texts and buttons as parameters, and the
 * caller passes in what happens on going ahead.
 */
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { t } from '@/i18n';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { toAmount, type ChosenActivity } from './chosen';

/**
 * Called while drawing or opening and not at import, so the texts follow the language set at that
 * time.
 */
const text = (key: string) => t(`createChallenge.activities.${key}`);

/**
 * Shows each choice with its amount, such as "8 glasses".
 */
const ChosenList = ({ chosen }: { chosen: ChosenActivity[] }) => (
  <View style={styles.list}>
    <Text size="smRegular" color={baseColors.grey20}>
      {text('maxModalDescription')}
    </Text>
    {chosen.map((one) => (
      <View key={one.activityUnitId} style={styles.row}>
        <Text size="smMedium" style={styles.name}>
          {one.activityName}
        </Text>
        <Text size="smRegular" color={baseColors.grey40}>
          {toAmount(one)}
        </Text>
      </View>
    ))}
  </View>
);

/** There is no room for a further activity. */
export const openMaximumNotice = (
  navigation: AppNavigation,
  chosen: ChosenActivity[],
  onAccept: () => void,
): void =>
  navigation.push(ROUTES.infoModal(), {
    iconName: 'walking',
    iconBackgroundColor: baseColors.primary,
    title: text('maxModalTitle'),
    // The list is the one passed at opening; a later change of the choice does not reach an open
    // notice.
    renderText: () => <ChosenList chosen={chosen} />,
    isButtonVisible: false,
    buttons: [
      { text: t('edit'), isBoldText: true },
      { text: t('accept'), onPress: onAccept },
    ],
  });

/** The goal asks for a lot. */
export const openDifficultyNotice = (navigation: AppNavigation, onContinue: () => void): void =>
  navigation.push(ROUTES.infoModal(), {
    iconName: 'exclamation-circle',
    title: text('warningModalTitle'),
    text: text('warningModalDescription'),
    isButtonVisible: false,
    buttons: [
      { text: t('edit'), isBoldText: true },
      { text: t('continue'), onPress: onContinue },
    ],
  });

/**
 * A long name shrinks and wraps, which leaves the amount beside it in view.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.s2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s3 },
  name: { flexShrink: 1 },
});
