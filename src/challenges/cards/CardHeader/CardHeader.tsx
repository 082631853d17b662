import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { constants, type Id } from '@/challenges/model';
import { baseColors, layoutStyle, overlays, spacing } from '@/theme';
import { FeaturedTag, HtmlView, Icon, Image, Text } from '@/ui';

import { BonusChallengeMark } from '../BonusChallengeMark';
import { CardTitle } from '../Card/CardTitle';
import { ChallengeParticipants } from '../ChallengeParticipants';
import { pictures } from '../pictures';
import { WeeklyGoalTag } from '../WeeklyGoalTag';

import { withHeaderBase } from './useCardHeader';

type Props = ViewProps<typeof withHeaderBase>;
type Facts = NonNullable<Props['facts']>;
/** Of a header that has a challenge. */
type Known = Props & { facts: Facts; challengeId: Id };

const SIZES = constants.CHALLENGE_CARD_HEADER_ITEMS_SIZES;

const Title = ({ title, multiLineTitle, testID }: Props & { testID?: string }) => (
  <CardTitle size="lgBold" numberOfLines={multiLineTitle ? undefined : 1} testID={testID}>
    {title}
  </CardTitle>
);

/** When it starts and how long it goes on, in white on a picture. */
function Countdown({ facts, isOnPicture }: { facts: Facts; isOnPicture?: boolean }) {
  const [ink, grey] = isOnPicture
    ? [baseColors.white, baseColors.white]
    : [baseColors.black, baseColors.grey40];
  const column = (id: string, heading: string, value: string) => (
    <View style={styles.count}>
      <Text size={isOnPicture ? 'smBold' : 'smRegular'} color={grey}>
        {heading}
      </Text>
      <Text
        size={isOnPicture ? 'xlBold' : 'xlRegular'}
        color={ink}
        style={styles.centred}
        testID={`challenge:id/${id}`}
      >
        {value}
      </Text>
    </View>
  );
  return (
    <View style={styles.countdown}>
      {column('startsIn', facts.startsInTitle, facts.startsIn)}
      {column('durationCount', facts.durationTitle, facts.durationCount)}
    </View>
  );
}

/** The challenge's picture over the whole width, with what stands on it. */
const Picture = (props: Known & { height: number; children?: ReactNode }) => (
  <View style={{ height: props.height }}>
    <Image
      source={{ uri: props.challengeImage }}
      contentFit="cover"
      recyclingKey={props.challengeImage}
      style={[StyleSheet.absoluteFill, styles.picture, { backgroundColor: baseColors.grey80 }]}
    />
    {props.children}
    {props.facts.showTavlinBrandIcon && !props.isFeaturedChallenge && (
      <Image source={pictures.brand} style={styles.brand} />
    )}
  </View>
);

const Instruction = ({ facts }: { facts: Facts }) =>
  facts.instruction ? (
    <HtmlView
      value={facts.instruction}
      style={{ color: baseColors.grey20 }}
      rootComponentProps={INSTRUCTION_BOX}
    />
  ) : null;

const Separator = () => (
  <Icon name="circle" type="solid" size={spacing.s0} color={baseColors.grey40} />
);

const Small = ({ children, color = baseColors.grey40 }: { children: string; color?: string }) => (
  <Text size="smRegular" color={color}>
    {children}
  </Text>
);

/** The bonus and the days that are left; of an ended challenge when it was over. */
function State({ facts, challengeId }: Known) {
  if (facts.isEnded) {
    return (
      <View style={styles.line}>
        <Icon name="flag-checkered" type="regular" size={spacing.s2} color={baseColors.grey40} />
        <Small>{facts.endedDateText}</Small>
      </View>
    );
  }
  return (
    <View style={styles.line}>
      <BonusChallengeMark challengeId={challengeId} hasBottomMargin={false} />
      {facts.details ? (
        <Small color={facts.isDanger ? baseColors.dangerDarker : undefined}>{facts.details}</Small>
      ) : null}
    </View>
  );
}

function UnstartedChallenge(props: Known) {
  const { facts, challengeId } = props;
  return (
    <View {...getAttributes('', 'challenge:id/unstartedChallengeHeader')}>
      <Picture {...props} height={SIZES.UPCOMING_CHALLENGE_IMAGE_HEIGHT}>
        <LinearGradient
          colors={['transparent', overlays.deepShade]}
          style={[StyleSheet.absoluteFill, styles.picture]}
        />
        <Countdown facts={facts} isOnPicture />
      </Picture>
      <View style={[layoutStyle.cardPadding, styles.details]}>
        <Title {...props} />
        <View style={styles.line}>
          <ChallengeParticipants sizeAvatar="xmsmall" showOnCard challengeId={challengeId} />
          {facts.participantsString ? <Small>{facts.participantsString}</Small> : null}
          {facts.participantsString && facts.duration ? <Separator /> : null}
          {facts.duration ? <Small>{facts.duration}</Small> : null}
        </View>
        <BonusChallengeMark challengeId={challengeId} containerClassName={styles.below} />
        <Instruction facts={facts} />
      </View>
    </View>
  );
}

function ActiveOrEndedChallenge(props: Known) {
  const { ENDED_CHALLENGE_IMAGE_HEIGHT: low, ACTIVE_CHALLENGE_IMAGE_HEIGHT: high } = SIZES;
  return (
    <View {...getAttributes('', 'challenge:id/activeOrEndedChallengeWrapper')}>
      <View {...getAttributes('', 'challenge:id/activeOrEndedChallengeHeader')}>
        <Picture {...props} height={props.facts.isEnded ? low : high} />
      </View>
      <View
        {...getAttributes('', 'challenge:id/titleWrapper')}
        style={[layoutStyle.cardPadding, styles.details]}
      >
        <View {...getAttributes('', 'challenge:id/titleWrapperInner')}>
          <Title {...props} testID={props.title} />
        </View>
        <State {...props} />
      </View>
    </View>
  );
}

function FeaturedChallenge(props: Known) {
  const { facts, challengeId } = props;
  return (
    <View>
      <Picture {...props} height={SIZES.FEATURED_CHALLENGE_IMAGE_HEIGHT} />
      <FeaturedTag
        showTag={facts.isFeatured}
        text={facts.featuredText}
        containerStyle={styles.tag}
      />
      <View style={[layoutStyle.cardPadding, styles.details]}>
        <Title {...props} />
        <View style={styles.line}>
          {facts.hasParticipants && (
            <>
              <ChallengeParticipants sizeAvatar="xmsmall20" showOnCard challengeId={challengeId} />
              {facts.participantsString ? <Small>{facts.participantsString}</Small> : null}
              {facts.duration ? <Separator /> : null}
            </>
          )}
          {facts.duration ? <Small>{facts.duration}</Small> : null}
        </View>
        <BonusChallengeMark challengeId={challengeId} />
      </View>
    </View>
  );
}

function Goal(props: Known) {
  const { facts, challengeId, icon, title } = props;
  return (
    <View {...getAttributes('', 'challenge:id/goalHeader')}>
      {facts.isUnstarted && (
        <View style={{ height: SIZES.UPCOMING_CHALLENGE_IMAGE_HEIGHT }}>
          <Countdown facts={facts} />
        </View>
      )}
      <View {...getAttributes('', 'header:id/headerWrapper')} style={layoutStyle.cardPadding}>
        <View {...getAttributes('', 'header:id/headerWrapperInner')} style={styles.titleRow}>
          {icon ? <View style={styles.icon}>{icon}</View> : null}
          <View
            {...getAttributes('', 'goalTitle/id:header')}
            style={[styles.titleColumn, icon ? styles.besideIcon : undefined]}
          >
            <Title {...props} testID={`goalTitle/id:${title}`} />
            <WeeklyGoalTag challengeId={challengeId} />
          </View>
        </View>
        <State {...props} />
        {facts.isUnstarted && (
          <>
            {facts.duration ? <Small>{facts.duration}</Small> : null}
            {props.isGoalInfoModal ? null : <Instruction facts={facts} />}
          </>
        )}
      </View>
    </View>
  );
}

/** For cards that show something else than a challenge. */
const TitleAlone = (props: Props) => (
  <View style={[layoutStyle.cardPadding, styles.titleRow]}>
    {props.icon ? <View style={styles.icon}>{props.icon}</View> : null}
    <View style={styles.titleColumn}>
      <Title {...props} />
    </View>
  </View>
);

function chooseLayout({ facts, isFeaturedChallenge }: Known) {
  if (facts.isGoal) return Goal;
  if (isFeaturedChallenge) return FeaturedChallenge;
  return facts.isUnstarted ? UnstartedChallenge : ActiveOrEndedChallenge;
}

/** The top of a card: what it is, until when, and who takes part. */
export const CardHeader = withHeaderBase(function CardHeader(props) {
  const { facts, challengeId } = props;
  const known = facts && challengeId !== undefined ? { ...props, facts, challengeId } : undefined;
  const Layout = known && chooseLayout(known);
  return (
    <View {...getAttributes('', 'cardheader:id/headerWrapper')} style={styles.header}>
      {Layout ? <Layout {...known} /> : <TitleAlone {...props} />}
    </View>
  );
});

const ROUNDED = { borderTopLeftRadius: spacing.s1, borderTopRightRadius: spacing.s1 };

const styles = StyleSheet.create({
  header: { width: '100%' },
  picture: ROUNDED,
  brand: {
    position: 'absolute',
    left: spacing.s3,
    bottom: spacing.s1,
    width: SIZES.TAVLIN_BRAND_ICON_WIDTH,
    height: SIZES.TAVLIN_BRAND_ICON_HEIGHT,
  },
  countdown: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: '70%',
  },
  count: { alignItems: 'center', flexShrink: 1 },
  centred: { textAlign: 'center' },
  details: { paddingTop: spacing.s3, gap: spacing.s0 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s1,
    minHeight: spacing.s5,
  },
  below: { marginTop: spacing.s0 },
  instruction: { marginTop: spacing.s1 },
  tag: { position: 'absolute', top: spacing.s0, left: spacing.s0 },
  titleRow: { flexDirection: 'row', alignItems: 'center', paddingTop: spacing.s3 },
  icon: {
    width: spacing.s8,
    height: spacing.s8,
    marginRight: spacing.s1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  titleColumn: { flex: 1 },
  besideIcon: { paddingRight: 45 },
});

const INSTRUCTION_BOX = { style: styles.instruction };
