/*
 * Shows a bordered tile with a trophy, a line of text and a button that leads to the challenges.
 * The logic half supplies the translated texts and the press handler, and the view only places
 * them. Whether the tile is shown at all is up to the caller, as nothing here looks at the
 * member's challenges.
 */
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Button, Image, Text } from '@/ui';

import { pictures } from '../pictures';

import { tileStyles } from './tileStyles';

export const WithRecommendedChallengesCardBase = withLogic(function useRecommendedChallengesCard({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  return {
    description: i18n.t('challengesCard.emptyStateTitle'),
    buttonLabel: i18n.t('challengesCard.buttonLabel'),
    // The event is logged before the navigation, so the press is counted ahead of whatever the
    // next screen logs.
    onButtonPress: () => {
      tracker.logEvent('SetMoreChallengesTile_ClickAction');
      navigateFrom(navigation, ROUTES.challenges());
    },
  };
});

/** Stands where the member has no challenge. */
export const RecommendedChallengesCard = WithRecommendedChallengesCardBase(
  function RecommendedChallengesCard(props) {
    // The shared box sets the width and radius of the border but no colour, so each card adds its
    // own here.
    return (
      <View style={[tileStyles.box, { borderColor: baseColors.grey70 }]}>
        <Image source={pictures.trophyWithStar} style={styles.trophy} />
        <Text style={tileStyles.centred}>{props.description}</Text>
        <Button
          type="outlined"
          size="medium"
          testID="recommendedChallenges:id/explore"
          label={props.buttonLabel}
          onPress={props.onButtonPress}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({ trophy: { width: spacing.s6, height: spacing.s5 } });
