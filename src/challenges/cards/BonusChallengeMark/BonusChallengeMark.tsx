import { Pressable, StyleSheet, View } from 'react-native';

import { BRAND_COLOR } from '@/core/constants';
import type { ViewProps } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { brandColorMaker } from '@/core/utils/color';
import { baseColors, spacing } from '@/theme';
import { HtmlView, Icon, Text } from '@/ui';
import { dimmed } from '@/ui/press';

import { WithBonusChallengeMarkBase } from './useBonusChallengeMark';

type Props = ViewProps<typeof WithBonusChallengeMarkBase>;

const INFO_ICON_SIZE = 16;
const WATCH_ICON = 'watch-fitness';
const WATCH_ICON_SIZE = 14;
const TIMES = 2;
const TIMES_ICON = 'times';
const TIMES_ICON_SIZE = spacing.s1;

const fontOf = ({ isSmallerSize }: Props) => (isSmallerSize ? 'xsMedium' : 'smMedium');

/** What the bonus is worth. */
function Pill(props: Props) {
  const isCurrency = props.potentialBonusCurrency > 0;
  const shade = (lightness: number) =>
    brandColorMaker(baseColors.primary, lightness) ?? baseColors.grey80;
  const ground = isCurrency ? baseColors.warnLightest : shade(BRAND_COLOR.LIGHT_SHADE);
  const ink = isCurrency ? baseColors.warnDarkest : shade(BRAND_COLOR.DARK_SHADE);
  return (
    <View style={[styles.box, { backgroundColor: ground }]}>
      {isCurrency && (
        <Icon name="coins" type="light" size={props.iconSize} color={baseColors.warn} />
      )}
      <Text size={fontOf(props)} color={ink} numberOfLines={1} style={styles.text}>
        {props.text}
      </Text>
    </View>
  );
}

/** Twice the points when every activity comes from a connected app or device. */
function DeviceBonus(props: Props) {
  const color = baseColors.contextDarkest;
  const text = { size: fontOf(props), color, style: props.deviceBonusStyle } as const;
  return (
    <View style={[styles.box, { backgroundColor: baseColors.contextLightest }]}>
      <Icon name={WATCH_ICON} type="regular" size={WATCH_ICON_SIZE} color={color} />
      <Text {...text}>{TIMES}</Text>
      <Icon name={TIMES_ICON} type="solid" size={TIMES_ICON_SIZE} color={color} />
      <Text {...text} style={[styles.text, text.style]}>
        {props.deviceBonusText}
      </Text>
    </View>
  );
}

function MoreInfo({ navigation, getInfoModalProps, text }: Props) {
  const i18n = useTranslator();
  const explain = () => {
    const dialog = getInfoModalProps();
    navigation?.push(ROUTES.infoModal(), {
      ...dialog,
      buttons: [{ text: dialog.buttonTitle }],
      iconBackgroundColor: baseColors.primary,
      textStyle: styles.explanation,
      renderText: () => <HtmlView value={dialog.htmlText} style={{ color: baseColors.grey20 }} />,
    });
  };
  return (
    <Pressable
      testID="bonusChallenge:id/info"
      accessibilityRole="button"
      accessibilityLabel={`${text}: ${i18n.t('wellbeing.details')}`}
      onPress={explain}
      hitSlop={spacing.s1}
      style={({ pressed }) => [styles.question, pressed && dimmed]}
    >
      <Icon name="question-circle" type="solid" size={INFO_ICON_SIZE} color={baseColors.grey50} />
    </Pressable>
  );
}

/** What completing a bonus challenge or goal is worth; nothing for any other one. */
export const BonusChallengeMark = WithBonusChallengeMarkBase(function BonusChallengeMark(props) {
  if (!props.isBonusChallenge) return null;
  return (
    <View
      style={[
        styles.row,
        (props.hasBottomMargin ?? true) && styles.bottomMargin,
        props.containerClassName,
      ]}
    >
      {!props.isAppsDevicesSection && <Pill {...props} />}
      {props.hasDeviceBonus && <DeviceBonus {...props} />}
      {props.shouldShowMoreInfo && <MoreInfo {...props} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: spacing.s0,
    maxWidth: '100%',
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: spacing.s0,
    paddingHorizontal: spacing.s1,
    paddingVertical: 2,
    borderRadius: spacing.s0,
    marginRight: spacing.s1,
  },
  bottomMargin: { marginBottom: spacing.s0 },
  text: { flexShrink: 1 },
  question: { padding: spacing.s1 },
  explanation: { marginTop: spacing.s3, marginBottom: spacing.s7 },
});
