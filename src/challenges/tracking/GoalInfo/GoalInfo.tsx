/*
 * Shows a dialog about one goal, with its picture, header and instruction above two buttons, one
 * to dismiss it and one to go on to the progress. The hook reads the challenge from the store,
 * prepares the instruction as text and ties both buttons to a single close function. routeScreen
 * turns the result into a screen and is given a check that onPress really is a function.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { selectors, services, type Id } from '@/challenges/model';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { htmlDecode, replaceBrAndATagsWithItsHref } from '@/core/utils/parsers';
import { appFonts, commonPadding, exploreImageHeight, layoutStyle, modalStyle } from '@/theme';
import { Button, Image, TextSeeMore } from '@/ui';
import { Dialog } from '@/ui/Dialog';
import type { ImageProps } from '@/ui/Image';
import { isFunction, routeScreen, type RouteScreenProps } from '@/ui/routeScreen';
import { useCloseOnce } from '@/ui/useCloseOnce';

interface Props {
  challengeId: Id;
  /** Opens the goal's progress once the sheet is closed. */
  onPress: () => void;
}

/**
 * Handed to TextSeeMore along with the line height of the very font the text is styled with, so a
 * change of font has to be made in both props.
 */
const INSTRUCTION_LINES = 4;

export const WithGoalInfoBase = withLogic(function useGoalInfo(props: Props & RouteScreenProps) {
  // This is the caller's onPress. The hook returns one of its own, which closes the sheet and then
  // calls this one.
  const { challengeId, onPress } = props;
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const close = useCloseOnce(props.navigation);
  // One selector is called inside this object. That keeps the order of hooks only because the
  // object is built on every render, so no early return may come before it. In the instruction,
  // tags are replaced before entities are decoded; the other way round, an escaped tag in the text
  // would become a real one and be replaced as well. A missing instruction ends as empty text, and
  // the view leaves its block out.
  return {
    challenge,
    headerIcon: useAppSelector((state) => selectors.getHeaderIcon(state, challengeId)),
    image: services.helper.getImage(challenge) as ImageProps['source'],
    instruction: htmlDecode(replaceBrAndATagsWithItsHref(challenge?.challengeInstruction ?? '')),
    dismissLabel: i18n.t('button_dismiss'),
    progressLabel: i18n.t('progress'),
    onClose: () => void close(),
    // The sheet closes first, and the progress opens only if close reports success. A press for
    // which it returns false therefore does not call the caller's function.
    onPress: () => {
      if (close()) onPress();
    },
  };
});

/** What a goal is, over the screen on which its icon was pressed. */
export const GoalInfo = routeScreen<Props>(
  WithGoalInfoBase(function GoalInfo(props) {
    const { challenge, instruction, challengeId } = props;
    return (
      <Dialog onEscape={props.onClose}>
        <View style={[modalStyle.bodyContainerNoPadding, styles.card]}>
          <ScrollView style={styles.content} alwaysBounceVertical={false}>
            <Image source={props.image} contentFit="cover" style={styles.picture} />
            <cards.Card.Header
              challengeId={challengeId}
              title={challenge?.challengeName ?? ''}
              icon={<cards.ChallengeCardHeaderIcon icon={props.headerIcon} />}
              isGoalInfoModal
            />
            {instruction ? (
              <View style={styles.instruction}>
                <TextSeeMore
                  numberOfLines={INSTRUCTION_LINES}
                  lineHeight={appFonts.smRegular.lineHeight}
                  style={appFonts.smRegular}
                >
                  {instruction}
                </TextSeeMore>
              </View>
            ) : null}
          </ScrollView>
          <cards.Card.Footer isGrey={false}>
            <Button
              type="outlined"
              size="medium"
              testID="goalInfo:id/dismiss"
              label={props.dismissLabel}
              onPress={props.onClose}
              style={layoutStyle.cardFooterButton}
            />
            <Button
              size="medium"
              testID="goalInfo:id/progress"
              label={props.progressLabel}
              onPress={props.onPress}
              style={layoutStyle.cardFooterButton}
            />
          </cards.Card.Footer>
        </View>
      </Dialog>
    );
  }),
  ({ onPress }) => isFunction(onPress),
);

/**
 * The card and its content may both shrink, but the content does not grow. A long instruction
 * therefore scrolls inside the card while the buttons stay in view, and a short one leaves the
 * card only as tall as it needs to be. The hidden overflow clips the picture to the card.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexShrink: 1,
    marginHorizontal: commonPadding,
    overflow: 'hidden',
  },
  content: { flexGrow: 0, flexShrink: 1 },
  picture: { width: '100%', height: exploreImageHeight },
  instruction: { paddingHorizontal: commonPadding, paddingVertical: commonPadding / 2 },
});
