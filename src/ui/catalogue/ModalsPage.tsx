import { View } from 'react-native';

import { Alert } from '@/core/alert';
import type { AppNavigation, RouteParams } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { baseColors, spacing } from '@/theme';

import { ActionSheet } from '../ActionSheet';
import { Button } from '../Button';
import { HtmlView } from '../HtmlView';
import { Icon } from '../Icon';
import type { InfoModalParams } from '../InfoModal';

import { LONG_TEXT } from './samples';
import { Specimen, Specimens } from './Specimen';

const VERY_LONG_TEXT = Array.from({ length: 8 }, () => LONG_TEXT).join('\n\n');
const CANCEL = { text: 'Cancel' };

const INFO: Record<string, InfoModalParams> = {
  'Explanation with an icon': {
    iconName: 'question',
    title: 'Smart mode',
    text: LONG_TEXT,
    textSecondLine: 'You can change this at any time.',
    buttonTitle: 'Got it!',
  },
  'Confirmation with a checkbox': {
    title: 'Are you sure?',
    text: 'Are you sure you want to delete this challenge?',
    checkboxLabel: 'I understand this cannot be undone',
    isButtonVisible: false,
    buttons: [{ text: 'Delete challenge', isDangerText: true, isDisabled: true }, CANCEL],
  },
  'HTML text': {
    iconName: 'exclamation-circle',
    iconBackgroundColor: baseColors.warn,
    htmlText: 'html',
    renderText: () => (
      <HtmlView value="If all your activity comes from a <b>connected device</b>, you get double points." />
    ),
    isButtonVisible: false,
    buttons: [{ text: 'Connect a device', isBoldText: true }, CANCEL],
  },
  'An icon of its own': {
    renderIcon: () => (
      <Icon name="trophy-alt" type="solid" size={64} color={baseColors.colourBonus} />
    ),
    title: 'Well done',
    text: 'You reached your goal for this week.',
    isTextCentered: true,
  },
  'Very long text': {
    iconName: 'shoe-prints',
    title: 'A title that takes more than one line on every phone',
    text: VERY_LONG_TEXT,
    isButtonVisible: false,
    buttons: [{ text: 'Agree and go on', isBoldText: true }, CANCEL],
  },
  'Nothing given': {},
};

const openAlert = (isCancelable: boolean) =>
  Alert.alert?.(
    'Session ended',
    isCancelable ? 'Sign in again?' : 'A back step does not close this one.',
    isCancelable ? [{ text: 'Sign in', isPrimary: true }, { text: 'Later' }] : [],
    { cancelable: isCancelable },
  );

/** Dialogs and further route screens, each opened by a press. */
export function ModalsPage({ navigation }: { navigation: AppNavigation }) {
  const opener = (label: string, onPress: () => void) => (
    <Button key={label} type="whiteOutline" size="medium" label={label} onPress={onPress} />
  );
  const route = (label: string, name: string, params: object = {}) =>
    opener(label, () => navigation.push(name, params as RouteParams));
  const goBack = () => navigation.goBack();
  const choices = ['Take a new photo', 'Choose a photo', 'Delete photo'].map((title) => ({
    title,
  }));

  return (
    <Specimens>
      <Specimen name="InfoModal" about="Questions and explanations. Closes after every button.">
        <View style={{ gap: spacing.s2 }}>
          {Object.entries(INFO).map(([label, params]) => route(label, ROUTES.infoModal(), params))}
        </View>
      </Specimen>
      <Specimen name="Alert" about="The same dialog, opened from anywhere with Alert.alert.">
        {opener('Alert', () => openAlert(true))}
        {opener('Alert that must be answered', () => openAlert(false))}
      </Specimen>
      <Specimen name="HelperModal" about="One explanation; the handler closes it.">
        {route('Short help', ROUTES.helperModal(), {
          text: 'Measure just above your hip bones.',
          onButtonPress: goBack,
        })}
        {route('Long help', ROUTES.helperModal(), {
          text: VERY_LONG_TEXT,
          onButtonPress: goBack,
          isSmall: false,
        })}
      </Specimen>
      <Specimen name="DeletionWarning" about="Asks for a tick before the deletion.">
        {route('Deletion warning', ROUTES.deletionWarning(), {
          name: 'Morning walkers of the third floor, all departments',
          description: 'Its posts and its members’ progress go with it.',
          checkboxLabel: 'I understand this cannot be undone',
          confirmButton: 'Delete',
          onConfirm: () => {},
        })}
      </Specimen>
      <Specimen name="ActionSheet" about="A choice from the bottom of the screen.">
        {opener('With a title', () => ActionSheet.open(choices, 2, 'Cover picture', navigation))}
        {opener('With icons', () =>
          ActionSheet.open(
            ['camera', 'link', 'trash'].map((name) => ({
              title: name,
              icon: <Icon name={name} size={spacing.s5} color={baseColors.grey40} />,
            })),
            null,
            null,
            navigation,
          ),
        )}
        {opener('With forty choices', () =>
          ActionSheet.open(
            Array.from({ length: 40 }, (_, index) => ({ title: `Team ${index + 1}` })),
            null,
            'Team',
            navigation,
          ),
        )}
      </Specimen>
      <Specimen name="AppRatingAlerts" about="Leads a content member to the store.">
        {['ENJOYING', 'FEEDBACK', 'APP_STORE'].map((currentStep) =>
          route(currentStep, ROUTES.appRatingAlerts(), { currentStep }),
        )}
      </Specimen>
      <Specimen name="NoConnection" about="Closes once the phone is connected again.">
        {route('No connection', ROUTES.noConnection())}
      </Specimen>
      <Specimen name="VideoPlayer" about="The only screen that turns with the phone.">
        {route('Video', ROUTES.videoPlayer(), {
          videoUrl: 'https://website.example/walk.mp4',
          posterUrl: 'https://website.example/walk.jpg',
        })}
      </Specimen>
      <Specimen name="WebView" about="A page of the web; links open it through webView().">
        {route('Web page', ROUTES.webView(), { url: 'https://website.example/walks' })}
      </Specimen>
    </Specimens>
  );
}
