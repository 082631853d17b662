import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_STORE_REVIEW_STEPS, isAndroid } from '@/core/constants';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { AppRatingService } from '@/core/prompts';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, spacing } from '@/theme';

import { Button } from './Button';
import { Icon } from './Icon';
import { InfoModal } from './InfoModal';
import type { RouteScreenProps } from './routeScreen';
import { Text } from './Text';
import { useCloseOnce } from './useCloseOnce';

const { ENJOYING, FEEDBACK, APP_STORE } = APP_STORE_REVIEW_STEPS;
const { showFeedbackRequest, showAppStoreRequest, showNativeAppRating, showInAppFeedbackForm } =
  AppRatingService;

type Step = keyof typeof APP_STORE_REVIEW_STEPS;

interface Answer {
  /** Key of the label. */
  text: string;
  event?: string;
  next?: () => void;
}

/** Each step's question and its two answers, the declining one first. */
const STEPS: Record<Step, { icon: string; text: string; answers: [Answer, Answer] }> = {
  [ENJOYING]: {
    icon: 'thumbs-up',
    text: 'appRating.enjoying',
    answers: [
      { text: 'appRating.notReally', event: 'enjoy_app_no', next: showFeedbackRequest },
      {
        text: 'appRating.yes',
        event: 'enjoy_app_yes',
        next: isAndroid ? showAppStoreRequest : showNativeAppRating,
      },
    ],
  },
  [FEEDBACK]: {
    icon: 'envelope',
    text: 'appRating.feedback',
    answers: [
      { text: 'appRating.noThanks' },
      { text: 'appRating.sure', next: showInAppFeedbackForm },
    ],
  },
  [APP_STORE]: {
    icon: 'star',
    text: isAndroid ? 'appRating.googlePlay' : 'appRating.appStore',
    answers: [{ text: 'appRating.notNow' }, { text: 'appRating.sure', next: showNativeAppRating }],
  },
};
const STARS = [1, 2, 3, 4, 5];

interface Params {
  currentStep?: Step;
}

const WithAppRatingAlertsBase = withLogic(function useAppRatingAlerts({
  currentStep,
  route,
}: Params & RouteScreenProps) {
  return {
    currentStep: currentStep ?? (route?.params as Params | undefined)?.currentStep ?? ENJOYING,
  };
});

function Buttons({ step, navigation }: { step: Step; navigation: AppNavigation }) {
  const i18n = useTranslator();
  const close = useCloseOnce(navigation);
  const answer = ({ event, next }: Answer) => {
    // The next question is the same route, so this one must be gone before it opens.
    if (!close()) return;
    if (event) tracker.logEvent(event);
    next?.();
  };
  return (
    <View style={[styles.buttons, { borderTopColor: baseColors.grey80 }]}>
      {STEPS[step].answers.map((one, index) => {
        const isRight = index === 1;
        const label = i18n.t(one.text) + (step === APP_STORE && isRight ? '!' : '');
        return (
          <Button
            key={one.text}
            type="text"
            size="medium"
            label={label}
            accessibilityLabel={label}
            testID={`rating:id/${label}`}
            onPress={() => answer(one)}
            style={[styles.button, isRight && [styles.right, { borderColor: baseColors.grey80 }]]}
            textStyle={[
              isRight ? appFonts.mdMedium : appFonts.mdRegular,
              { color: baseColors.secondary },
            ]}
          />
        );
      })}
    </View>
  );
}

/** Asks whether the member likes the app, then for a rating or for what is wrong. */
export const AppRatingAlerts = WithAppRatingAlertsBase(function AppRatingAlerts({
  currentStep,
  navigation,
}) {
  const i18n = useTranslator();
  useEffect(() => tracker.logEvent('enjoy_app_view'), []);
  const { icon, text } = STEPS[currentStep];
  return (
    <InfoModal
      navigation={navigation}
      isButtonVisible={false}
      hasModalPadding={false}
      textStyle={styles.body}
      renderText={() => (
        <>
          <View style={styles.icons}>
            {currentStep === APP_STORE ? (
              STARS.map((star) => (
                <Icon
                  key={star}
                  name={icon}
                  type="solid"
                  size={spacing.s7}
                  color={baseColors.colourBonus}
                />
              ))
            ) : (
              <Icon name={icon} type="light" size={spacing.s12} color={baseColors.black} />
            )}
          </View>
          <Text role="heading" size="lgMedium" style={styles.text}>
            {i18n.t(text)}
          </Text>
        </>
      )}
      footerComponent={() => <Buttons step={currentStep} navigation={navigation} />}
    />
  );
});

const styles = StyleSheet.create({
  body: { marginTop: spacing.s5, marginBottom: spacing.s5, paddingHorizontal: spacing.s3 },
  icons: { flexDirection: 'row', justifyContent: 'center', gap: spacing.s0 },
  text: { marginTop: spacing.s3, textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: 1 },
  button: { flex: 1, minHeight: 50, borderWidth: 0, borderRadius: 0 },
  right: { borderLeftWidth: 1 },
});
