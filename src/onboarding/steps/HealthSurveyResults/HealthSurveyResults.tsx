/*
 * Shows how the scoring of the survey ended, going by two flags from the logic hook. A result
 * brings up the wellbeing tab, a missing one a notice, and until either is settled a loading text
 * stands in.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, Layout, ScrollView, Text } from '@/ui';
import { components as wellbeing } from '@/wellbeing';

import { LoadingText } from '../LoadingText';

import { WithHealthSurveyResultsBase } from './useHealthSurveyResults';

const ICON_SIZE = 120;

/** Waits for the score of the survey and shows it, or says that there is none. */
export const HealthSurveyResults = WithHealthSurveyResultsBase(function HealthSurveyResults(props) {
  // The two are never true together, since the hook sets isUnavailable only without a result. Both
  // false means that the answer is still awaited.
  const { hasResultsScreen, isUnavailable } = props;
  // The footer button appears with the result or the notice. During the wait it is left out, so
  // the member cannot use it to leave before the outcome is known.
  return (
    <View style={styles.page}>
      <Text role="heading" size="lgBold" style={styles.title}>
        {props.title}
      </Text>
      {hasResultsScreen ? (
        <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
          <wellbeing.WellbeingTab navigation={props.navigation} hideRecommendation />
        </ScrollView>
      ) : isUnavailable ? (
        <View style={styles.notice}>
          <Icon
            name="exclamation-circle"
            type="light"
            size={ICON_SIZE}
            color={baseColors.primary}
          />
          <Text style={styles.text}>{props.unavailableText}</Text>
        </View>
      ) : (
        <LoadingText />
      )}
      {(hasResultsScreen || isUnavailable) && (
        <Layout.FixedModalFooterButton>
          <Button
            testID="surveyResults:id/next"
            label={props.buttonLabel}
            onPress={props.onPress}
          />
        </Layout.FixedModalFooterButton>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { textAlign: 'center', marginHorizontal: commonPadding, marginBottom: spacing.s3 },
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s5,
    paddingHorizontal: spacing.s5,
  },
  text: { textAlign: 'center' },
});
