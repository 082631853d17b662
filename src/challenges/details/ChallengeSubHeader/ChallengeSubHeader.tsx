import { Pressable, StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import {
  appFonts,
  baseColors,
  commonPadding,
  HEADER_IMAGE_HEIGHT,
  navbarHeight,
  spacing,
} from '@/theme';
import { FixedHeader, Icon, Text } from '@/ui';

import { ChallengeInstruction } from '../ChallengeInstruction';
import { NotificationSection } from '../NotificationSection';

import { WithChallengeSubHeaderBase } from './useChallengeSubHeader';

const DISCLAIMER_ICON_SIZE = 16;
/** From where the title stands to the navigation bar. */
const TITLE_TOP = HEADER_IMAGE_HEIGHT + spacing.s4 - navbarHeight;

/** A notice that something keeps the member from making progress. */
const Warning = ({ title, text }: { title: string; text?: string }) => (
  <NotificationSection
    title={title}
    text={text}
    icon={
      <Icon
        name="exclamation-circle"
        type="solid"
        size={DISCLAIMER_ICON_SIZE}
        color={baseColors.danger}
        style={styles.warningIcon}
      />
    }
    bg={baseColors.dangerLightest}
    detailColor={baseColors.dangerDarkest}
    titleStyle={appFonts.mdRegular}
    textStyle={appFonts.mdBold}
    containerStyle={styles.warning}
  />
);

/** What a challenge is called, when it runs and what it asks for, under its picture. */
export const ChallengeSubHeader = WithChallengeSubHeaderBase(function ChallengeSubHeader(props) {
  const { challengeId, navigation, challengeDateInfo, teamSizeMessage } = props;
  const { duration, details, isDanger } = challengeDateInfo;
  return (
    <View style={styles.block}>
      <View style={styles.padded}>
        <cards.WeeklyGoalTag challengeId={challengeId} />
        <FixedHeader
          title={props.challengeName}
          titleStyle={appFonts.xlBold}
          navigation={navigation}
          onRef={props.setHeaderRef}
          stateChanged={props.changeNavigationStyle}
          offsetBottom={-TITLE_TOP}
          style={styles.title}
        />
        {duration || details ? (
          <View style={styles.dates}>
            {duration ? (
              <Text size="lgRegular" color={baseColors.grey40}>
                {duration}
              </Text>
            ) : null}
            {details ? (
              <Text size="lgRegular" color={isDanger ? baseColors.dangerDarker : baseColors.grey40}>
                {details}
              </Text>
            ) : null}
          </View>
        ) : null}
      </View>
      <ChallengeInstruction challengeId={challengeId} />
      <View style={styles.padded}>
        <cards.BonusChallengeMark
          challengeId={challengeId}
          navigation={navigation}
          shouldShowMoreInfo
          isChallengeDetailsPage
          containerClassName={styles.bonus}
        />
      </View>
      {props.hasDisclaimer && (
        <Pressable
          accessibilityRole="button"
          onPress={props.openDevices}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Warning title={props.disclaimerTitle} text={props.disclaimerSubtitle} />
        </Pressable>
      )}
      {teamSizeMessage ? <Warning title={teamSizeMessage} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingTop: spacing.s4, paddingBottom: spacing.s3 },
  padded: { paddingHorizontal: commonPadding },
  title: { paddingTop: 0, paddingBottom: spacing.s0 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s3 },
  bonus: { marginTop: spacing.s2 },
  warning: { marginTop: spacing.s3 },
  warningIcon: { marginTop: 2 },
  pressed: { opacity: 0.5 },
});
