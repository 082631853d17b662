import { StyleSheet, View } from 'react-native';

import { validation } from '@/core/utils';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { HtmlView, TextSeeMore } from '@/ui';

import { WithChallengeInstructionBase } from './useChallengeInstruction';

const NUMBER_OF_LINES = 3;

/** What a challenge asks for, folded to a few lines. */
export const ChallengeInstruction = WithChallengeInstructionBase(function ChallengeInstruction({
  instruction,
  i18n,
}) {
  if (!instruction) return null;
  const style = [styles.text, { color: baseColors.grey20 }];
  const folding = {
    numberOfLines: NUMBER_OF_LINES,
    lineHeight: appFonts.mdRegular.lineHeight,
    isCollapseHidden: true,
    expandText: i18n.t('seeMoreLongComment'),
    buttonTextStyle: [appFonts.mdBold, { color: baseColors.secondary }],
    style,
  };
  return (
    <View style={styles.panel}>
      {validation.isStringIncludeHTML(instruction) ? (
        <HtmlView
          value={instruction}
          style={style}
          rootComponent={TextSeeMore}
          rootComponentProps={folding}
        />
      ) : (
        <TextSeeMore {...folding}>{instruction}</TextSeeMore>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { paddingHorizontal: commonPadding, marginTop: spacing.s3 },
  text: { ...appFonts.mdRegular, textAlign: 'left' },
});
