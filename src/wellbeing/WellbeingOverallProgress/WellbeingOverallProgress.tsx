import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getAttributes } from '@/core/utils/accessibilityHelper';
import { appFonts, baseColors, fontSize, spacing } from '@/theme';
import { AccordionListItem, Icon, Text } from '@/ui';

import { WellbeingProgressIndicator } from '../WellbeingProgressIndicator';

import { WithWellbeingOverallProgressBase } from './useWellbeingOverallProgress';

const HELP_ICON_SIZE = spacing.s5;
const SURVEY_ICON_SIZE = spacing.s3;

/** The overall score, what it means, and two explanations that open in place. */
export const WellbeingOverallProgress = WithWellbeingOverallProgressBase(
  function WellbeingOverallProgress(props) {
    const [activeIndex, setActiveIndex] = useState<number | false>(false);
    return (
      <View style={props.className}>
        <WellbeingProgressIndicator>
          <Pressable
            accessibilityRole="button"
            testID="wellbeingScore:id/info"
            onPress={props.openInfo}
            style={styles.score}
          >
            <Text style={styles.number}>{props.score}</Text>
            <Text style={[styles.description, props.isFrenchLang && styles.french]}>
              {props.scoreDescription}
            </Text>
            <Icon
              name="question-circle"
              type="light"
              size={HELP_ICON_SIZE}
              color={baseColors.secondary}
            />
          </Pressable>
        </WellbeingProgressIndicator>
        <View style={styles.results}>
          {props.surveyResults.map(({ iconName, iconColor, text }) => (
            <View
              key={text}
              {...getAttributes(text, `wellbeingScoreResults/${text}`)}
              style={styles.result}
            >
              <Icon
                name={iconName}
                type="fa"
                fill="solid"
                size={SURVEY_ICON_SIZE}
                color={iconColor}
              />
              <Text>{text}</Text>
            </View>
          ))}
        </View>
        <View style={[styles.rule, { backgroundColor: baseColors.grey70 }]} />
        {props.lastUpdatedText ? (
          <Text size="smRegular" color={baseColors.grey40} style={styles.updated}>
            {props.lastUpdatedText}
          </Text>
        ) : null}
        {props.explanations.map(({ id, title, description }, index) => (
          <AccordionListItem
            key={id}
            index={index}
            isExpanded={activeIndex === index}
            getActiveIndex={(active) => setActiveIndex(active ?? false)}
            hasSeparator={false}
            itemHeader={
              <Text size="mdMedium" testID={`wellbeingScore/${id}`}>
                {title}
              </Text>
            }
            itemDetails={
              <Text color={baseColors.grey20} style={styles.explanation}>
                {description}
              </Text>
            }
          />
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  score: { alignItems: 'center', maxWidth: '70%', gap: spacing.s0 },
  number: { ...appFonts.xxxxlRegular, fontSize: spacing.s9, lineHeight: spacing.s11 },
  description: { ...appFonts.xlRegular, textAlign: 'center' },
  french: { fontSize: fontSize.xLarge - 2 },
  results: { alignSelf: 'center', gap: spacing.s1, marginTop: spacing.s4 },
  result: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  rule: { width: spacing.s10, height: 1, alignSelf: 'center', marginVertical: spacing.s3 },
  updated: { textAlign: 'center', marginBottom: spacing.s3 },
  explanation: { paddingBottom: spacing.s3 },
});
