/*
 * Draws the wellbeing tab from the state that its hook works out. The hook's content value picks
 * one of five pictures: loading, failure with a retry, the invitation to a first survey, the
 * score, or an error text. The same properties are passed down whole, so the parts hold no state
 * here and report presses through the hook's callbacks. Inside another page the tab leaves out its
 * own scrolling and all that leads on from the score.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { constants } from '@/settings';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  Icon,
  Image,
  InfoSection,
  ListLoading,
  LoadingFailed,
  ScrollView,
  Text,
} from '@/ui';

import { heartBubble } from '../pictures';
import { WellbeingCategoryProgress } from '../WellbeingCategoryProgress';
import { WellbeingOverallProgress } from '../WellbeingOverallProgress';

import { WithWellbeingTabBase } from './useWellbeingTab';

/**
 * Derived from the hook's wrapper, so a value added to or renamed in the hook shows up here by
 * type, without a second list to keep in step.
 */
type Props = ViewProps<typeof WithWellbeingTabBase>;

const PICTURE_SIZE = 160;

/** Before the first survey: what it is good for. */
const Invitation = ({ i18n, takeHealthSurvey }: Props) => (
  <View style={styles.invitation}>
    <Image source={heartBubble} style={styles.picture} />
    <Text role="heading" size="xlBold" style={styles.centred}>
      {i18n.t('wellbeing.unlock.title')}
    </Text>
    <Text color={baseColors.grey40} style={styles.centred}>
      {i18n.t('wellbeing.unlock.description')}
    </Text>
    <Button
      fullWidth
      testID="wellbeingScore:id/start"
      label={i18n.t('onboarding.lets_get_started')}
      onPress={takeHealthSurvey}
    />
  </View>
);

/** The ways on from the score: a new survey, and what the member thinks of it. */
function Improve({ i18n, isVisibleReminder, ...props }: Props) {
  // One translated text serves as the visible words and as part of the identifier, so that
  // identifier changes with the language and with the wording.
  const helpful = i18n.t('wasThisHelpful');
  return (
    <View style={styles.improve}>
      <Button
        type={isVisibleReminder ? 'primary' : 'whiteOutline'}
        testID="wellbeingScore:id/update"
        label={i18n.t('update_wellbeing_score')}
        onPress={props.takeHealthSurvey}
      />
      <Pressable
        {...getAttributes(helpful, `wellbeingScore/${helpful}`, 'button', true)}
        onPress={props.showHealthScoreFeedbackModal}
        style={styles.helpful}
      >
        <Icon name="comment-dots" type="light" size={spacing.s4} color={baseColors.grey40} />
        <Text size="smRegular" color={baseColors.grey40}>
          {helpful}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * Shows the retry above the score when the last computation failed, since the numbers below are
 * then the earlier ones. The hook switches the reminder off in that case, so the two notices don't
 * appear together. With hideRecommendation the overall score remains, while the categories and the
 * ways on are dropped.
 */
function Score(props: Props) {
  // The whole props object is kept beside these names because Improve receives it unchanged
  // further down.
  const { i18n, navigation, hideRecommendation, isExpandedCategory, onToggleCategory } = props;
  return (
    <>
      {props.isUnscored && (
        <View>
          <LoadingFailed onRetry={props.retry} />
        </View>
      )}
      {props.isVisibleReminder && (
        <InfoSection
          iconName="heart"
          iconColor={baseColors.primary}
          title={i18n.t('wellbeing.reminder.title')}
          subtitle={i18n.t('wellbeing.reminder.updateAnswers')}
          onPress={props.takeHealthSurvey}
        />
      )}
      <WellbeingOverallProgress navigation={navigation} className={styles.overall} />
      {!hideRecommendation && (
        <>
          {constants.SLUGS.map((slug) => (
            <WellbeingCategoryProgress
              key={slug}
              slug={slug}
              navigation={navigation}
              onToggle={onToggleCategory}
              isExpanded={() => isExpandedCategory(slug)}
            />
          ))}
          <Improve {...props} />
        </>
      )}
    </>
  );
}

/**
 * Maps the hook's decision to a picture and takes none of its own. The default branch serves the
 * error state, where there are neither results nor a score to show.
 */
function Content(props: Props) {
  switch (props.content) {
    case 'loading':
      // No retry is offered here, as a load is already under way.
      return <ListLoading />;
    case 'failed':
      // Calls the same retry as the notice above an old score; the hook decides whether that
      // computes again or just reads again.
      return <LoadingFailed onRetry={props.retry} />;
    case 'empty':
      return <Invitation {...props} />;
    case 'score':
      return <Score {...props} />;
    default:
      return <Text style={styles.error}>{props.errorText}</Text>;
  }
}

/** The member's wellbeing score, or the way to it. */
export const WellbeingTab = WithWellbeingTabBase(function WellbeingTab(props) {
  // The page around it scrolls by itself.
  if (props.hideRecommendation) return <Content {...props} />;
  // Standing alone, the tab has to scroll by itself, because the open categories can make it
  // taller than the screen.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Content {...props} />
    </ScrollView>
  );
});

/**
 * The flexGrow of content lets a short picture fill the whole height. Without it the invitation's
 * flex and centring would have no spare room to work with inside the scroll view.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
  overall: { paddingHorizontal: commonPadding, paddingVertical: spacing.s3 },
  invitation: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  centred: { textAlign: 'center' },
  improve: { gap: spacing.s3, padding: commonPadding, paddingTop: spacing.s5 },
  helpful: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.s1,
    padding: spacing.s1,
  },
  error: { textAlign: 'center', padding: spacing.s5 },
});
