import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { parsers } from '@/core/utils';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { HtmlView, Icon, ListItem, Text } from '@/ui';

import { NotificationSection } from '../NotificationSection';

import { WithChallengeInfoBase } from './useChallengeInfo';

type Props = ViewProps<typeof WithChallengeInfoBase>;

/** Whether the goal's target follows the member, with an explanation. */
function SmartMode({ navigation, smartModeStatusText, getSmartModeInfoModalProps, i18n }: Props) {
  const showSmartModeModal = () => {
    const { htmlText, ...dialog } = getSmartModeInfoModalProps();
    navigation.push(ROUTES.infoModal(), {
      ...dialog,
      buttons: [{ text: dialog.buttonTitle }],
      iconBackgroundColor: baseColors.primary,
      textStyle: styles.explanation,
      renderText: () => <HtmlView value={htmlText} />,
    });
  };
  return (
    <View style={[styles.smartMode, { backgroundColor: baseColors.contextLightest }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${i18n.t('goalSmartMode.title')}: ${i18n.t('wellbeing.details')}`}
        hitSlop={spacing.s3}
        onPress={showSmartModeModal}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Icon
          name="question-circle"
          type="solid"
          size={spacing.s3}
          color={baseColors.contextDarkest}
        />
      </Pressable>
      <View style={styles.status}>
        <HtmlView value={smartModeStatusText} />
      </View>
    </View>
  );
}

function Activities(props: Props) {
  const { activities } = props;
  if (!activities.length) return null;
  return (
    <View style={styles.activities}>
      <Text role="heading" size="lgBold">
        {props.activityListTitle}
      </Text>
      <Text size="smRegular" color={baseColors.grey40} style={styles.subtitle}>
        {props.activityListSubtitle}
      </Text>
      {activities.map((unit, index) => (
        <ListItem
          key={`${unit.unitId} ${index}`}
          title={`${unit.activityName} (${unit.unitName})`}
          subtitle={props.getEarnPoints(unit)}
          numberOfLines={1}
          hideChevron
          bottomDivider
          containerStyle={styles.activity}
        />
      ))}
      {props.isToggleShown && (
        <Pressable
          accessibilityRole="button"
          onPress={props.toggleActivities}
          style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
        >
          <Text color={baseColors.secondary}>{props.moreButtonText}</Text>
          <Icon
            name={props.chevronDirectText}
            type="regular"
            size={spacing.s2}
            color={baseColors.secondary}
          />
        </Pressable>
      )}
    </View>
  );
}

/** What a challenge is about, which activities count and what to mind before beginning. */
export const ChallengeInfo = WithChallengeInfoBase(function ChallengeInfo(props) {
  const { description, navigation } = props;
  return (
    <View style={styles.tab}>
      {props.isSmartModeGoal !== undefined && <SmartMode {...props} />}
      {description ? (
        <HtmlView
          value={parsers.htmlDecode(description)}
          navigation={navigation}
          hasInlineLinks
          style={[appFonts.mdRegular, { color: baseColors.grey20 }]}
        />
      ) : null}
      <Activities {...props} />
      {!props.isEnded && (
        <NotificationSection
          title={props.disclaimerSectionTitle}
          text={props.disclaimerSectionMessage}
          bg={baseColors.contextLightest}
          detailColor={baseColors.contextDarkest}
          containerStyle={styles.disclaimer}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  tab: { paddingHorizontal: commonPadding, paddingTop: spacing.s3, paddingBottom: spacing.s3 },
  smartMode: {
    flexDirection: 'row',
    gap: spacing.s2,
    padding: spacing.s3,
    borderRadius: spacing.s1,
    marginBottom: spacing.s4,
  },
  status: { flex: 1 },
  explanation: { marginTop: spacing.s3, marginBottom: spacing.s7 },
  activities: { marginTop: spacing.s5 },
  subtitle: { marginVertical: spacing.s0 },
  activity: { paddingHorizontal: 0 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
    minHeight: spacing.s10,
  },
  disclaimer: { marginHorizontal: 0, marginTop: spacing.s5, marginBottom: spacing.s7 },
  pressed: { opacity: 0.5 },
});
