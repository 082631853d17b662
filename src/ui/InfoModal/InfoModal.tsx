/*
 * Puts the dialog together from its texts, checkbox, buttons and badge, and registers it as a
 * route. `WithInfoModalBase` first adds the derived values and the tick state to the caller's
 * parameters, then the component lays them out. Every way of ending it from here goes through the
 * `goBack` and `press` pair of `useDialogEnd`, which share one closed flag. The last argument of
 * `routeScreen` is a check on the parameters: `buttons` must be absent or an array, and the listed
 * callbacks must pass `isFunctionOrNone`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Platform } from '@/platform/os';
import { appFonts, baseColors, commonPadding, modalStyle, spacing } from '@/theme';

import { Checkbox } from '../Checkbox';
import { Dialog } from '../Dialog';
import { isFunctionOrNone, routeScreen } from '../routeScreen';

import { Badge } from './Badge';
import { DialogButton } from './DialogButton';
import { DialogButtons } from './DialogButtons';
import { DialogTexts } from './DialogTexts';
import type { InfoModalParams } from './types';
import { useDialogEnd } from './useDialogEnd';
import {
  ICON_BACKGROUND_SIZE,
  SHADOW,
  TOP_DISTANCE_TO_ICON,
  WithInfoModalBase,
} from './useInfoModal';

const WIDTH = 300;
/** Where the texts begin, so that they stay clear of the badge. */
const INSET_UNDER_ICON = ICON_BACKGROUND_SIZE - TOP_DISTANCE_TO_ICON - spacing.s3;

/**
 * `handled` lets a button take the first tap while the keyboard is open; otherwise that tap would
 * only put the keyboard away.
 */
const Scrolling = ({ children }: { children: ReactNode }) => (
  <ScrollView
    style={styles.scroll}
    keyboardShouldPersistTaps="handled"
    alwaysBounceVertical={false}
  >
    {children}
  </ScrollView>
);

/** For callers that draw a scrolling list of their own, which gets what room there is. */
const Plain = ({ children }: { children: ReactNode }) => (
  <View style={styles.shrinking}>{children}</View>
);

/** The app-wide dialog: a route that every feature opens, or a part of another screen. */
export const InfoModal = routeScreen(
  WithInfoModalBase(function InfoModal(props) {
    const { hasIcon, isChecked, checkboxLabel, buttons = [] } = props;
    // These three are on unless the caller passes false, so a plain call gives a padded alert with
    // the single default button.
    const { isAlert = true, hasModalPadding = true, isButtonVisible = true } = props;
    // `goBack` only leaves, while `press` runs an action first and may leave the dialog open.
    // Escape and the footer get the former, the buttons the latter.
    const { goBack, press } = useDialogEnd(props);
    const padding = hasModalPadding ? commonPadding : 0;
    // If a caller passes both, `getModalNavigationGoBack` wins and `footerComponent` is not
    // called.
    const renderFooter = props.getModalNavigationGoBack ?? props.footerComponent;
    // Both choices live at module level, so the component type stays the same between renders. A
    // wrapper made in here would be new each time, and its children would lose their state.
    const Body = props.hasNoScroll ? Plain : Scrolling;
    // With an icon the top inset applies even when `hasModalPadding` is false, because the texts
    // must still clear the badge. An alert has no bottom padding, so its last button can sit on
    // the card's edge.
    const insets = {
      paddingTop: hasIcon ? INSET_UNDER_ICON : padding,
      paddingBottom: isAlert ? 0 : padding,
    };

    // Only an explicit false takes Escape away; an undefined `isCancelable` leaves it working. The
    // badge is drawn after the card, as its sibling, so it lies on top and is not part of the
    // scrolled content.
    return (
      <Dialog onEscape={props.isCancelable === false ? undefined : goBack}>
        <View style={[styles.frame, hasIcon && styles.raised]}>
          <View
            style={[
              modalStyle.bodyContainerNoPadding,
              styles.card,
              isAlert && styles.alert,
              insets,
            ]}
          >
            <Body>
              <View style={[styles.shrinking, { paddingHorizontal: padding }]}>
                <DialogTexts {...props} />
                {renderFooter?.(goBack)}
              </View>
              {isButtonVisible && (
                <DialogButton
                  testID="infoModal:id/button"
                  label={props.buttonTitle}
                  onPress={() => press()}
                  isLast
                />
              )}
              {checkboxLabel ? (
                <Checkbox
                  checked={isChecked}
                  onChange={props.onCheckbox}
                  label={checkboxLabel}
                  textStyle={styles.checkboxLabel}
                  color={baseColors.dangerDarker}
                  containerStyle={styles.checkbox}
                />
              ) : null}
              {buttons.length ? (
                <DialogButtons buttons={buttons} isChecked={isChecked} press={press} />
              ) : (
                props.customButtons
              )}
            </Body>
          </View>
          {hasIcon && <Badge {...props} />}
        </View>
      </Dialog>
    );
  }),
  ({ buttons, ...params }: InfoModalParams) =>
    (buttons == null || Array.isArray(buttons)) &&
    [
      params.renderText,
      params.renderIcon,
      params.footerComponent,
      params.getModalNavigationGoBack,
      params.onButtonPress,
    ].every(isFunctionOrNone),
);

/**
 * Has to stand above `styles`, which reads it while the module loads. Android draws the frame's
 * shadow from `elevation`; the shadow colour, radius and offset are for the other platforms.
 */
const isAndroid = Platform.OS === 'android';

const styles = StyleSheet.create({
  frame: { width: WIDTH, flexShrink: 1 },
  raised: {
    marginTop: TOP_DISTANCE_TO_ICON,
    borderRadius: spacing.s1,
    elevation: 5,
    ...(!isAndroid && {
      shadowColor: baseColors.black,
      shadowRadius: spacing.s1,
      ...SHADOW,
    }),
  },
  card: { flexShrink: 1, ...(isAndroid && { shadowOpacity: 0 }) },
  alert: { width: WIDTH, marginHorizontal: 0, alignSelf: 'center' },
  shrinking: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1, borderRadius: spacing.s1 },
  checkbox: {
    justifyContent: 'flex-start',
    marginHorizontal: spacing.s3,
    marginBottom: spacing.s3,
  },
  checkboxLabel: { ...appFonts.smMedium, color: baseColors.dangerDarker },
});
