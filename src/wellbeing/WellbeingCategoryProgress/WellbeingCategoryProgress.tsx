import { Pressable, StyleSheet, View } from 'react-native';

import { components as challenges } from '@/challenges/components';
import type { ViewProps } from '@/core/logic';
import { inSentence } from '@/i18n';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { WellbeingIcon } from '../WellbeingIcon';

import { WithWellbeingCategoryProgressBase } from './useWellbeingCategoryProgress';

type Props = ViewProps<typeof WithWellbeingCategoryProgressBase>;

const CATEGORY_ICON_SIZE = spacing.s11;

/** The member's score in the category beside that of others. */
function Score(props: Props) {
  const { i18n, category, categoryName, score, mainColor } = props;
  if (!score) {
    return (
      <View style={styles.texts}>
        <Text size="mdMedium">
          {i18n.t('wellbeing.yourScoreIsPoor', { category: categoryName })}
        </Text>
        <Text size="smRegular">{category?.description}</Text>
      </View>
    );
  }
  return (
    <View style={styles.texts}>
      <Text>
        {i18n.t('wellbeing.categoryScore', { category: inSentence(categoryName) })}
        <Text style={[appFonts.mdBold, { color: mainColor }]}>{score}</Text>
      </Text>
      <Text size="smRegular">
        <Text style={appFonts.smBold}>{props.positiveDeltaAgeGenderScore}</Text>
        {props.scoreDetails}
        <Text style={appFonts.smBold}>{props.averageAgeGenderScore}</Text>{' '}
        {i18n.t('wellbeing.scoreDescription.part3')}{' '}
        <Text
          accessibilityRole="link"
          onPress={props.openExplanation}
          style={[appFonts.smMedium, { color: baseColors.secondary }]}
        >
          {i18n.t('wellbeing.learnMore')}
        </Text>
      </Text>
    </View>
  );
}

/** One category of wellbeing; it opens to the member's score and to goals that raise it. */
export const WellbeingCategoryProgress = WithWellbeingCategoryProgressBase(
  function WellbeingCategoryProgress(props) {
    const { slug, category, onToggle, isExpanded, navigation } = props;
    if (!category) return null;
    return (
      <View style={[styles.row, { borderColor: baseColors.grey80 }]}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isExpanded()}
          testID={`wellbeingScore:id/${slug}`}
          onPress={() => onToggle(slug)}
          style={styles.header}
        >
          <WellbeingIcon slug={slug} size={CATEGORY_ICON_SIZE} />
          <View style={styles.names}>
            <Text size="mdMedium">{props.categoryName}</Text>
            <Text size="smRegular" color={baseColors.grey40}>
              {props.goalsDescription}
            </Text>
          </View>
          <Icon
            name={props.itemIconName}
            type="light"
            size={spacing.s5}
            color={baseColors.grey40}
          />
        </Pressable>
        {isExpanded() && (
          <>
            <Score {...props} />
            <challenges.RecommendedGoalsCarousel slug={slug} navigation={navigation} />
          </>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s3,
  },
  names: { flex: 1 },
  texts: { gap: spacing.s1, paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
});
