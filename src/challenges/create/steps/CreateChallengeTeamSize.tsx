/*
 * Asks for the smallest and largest number of people in a team. The two fields are kept as text in
 * one state object, so half-typed values may stand there; they are checked when next runs, which
 * either passes them to onPress or opens a notice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/challenges/model';
import { spacing } from '@/theme';
import { CreateEntities, Input } from '@/ui';

import { useCloseButton, useNextButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';
import { openNotice } from '../openNotice';

/**
 * Text like the content of the fields, which start with it; next turns it into numbers to compare.
 */
const SMALLEST = '2';
const LARGEST = '10';
const MAX_LENGTH = 2;

export const WithCreateChallengeTeamSizeBase = withLogic(function useCreateChallengeTeamSize({
  navigation,
  onPress,
}: StepProps) {
  const i18n = useTranslator();
  const customPoints = useAppSelector(core.getCustomPointsName);
  // Starts with the widest range allowed, so a member who types nothing goes on with 2 and 10.
  const [{ min, max }, setSizes] = useState({ min: SMALLEST, max: LARGEST });
  return {
    i18n,
    subtitle: i18n.t('createChallenge.teamSizeSubtitle', {
      min: SMALLEST,
      max: LARGEST,
      customPoints,
    }),
    sizes: { min, max },
    // The size holds one key, min or max. Spread last, it replaces that value and leaves the other
    // as it was.
    change: (size: object) => setSizes({ min, max, ...size }),
    next() {
      // Compared as numbers because text would sort '10' before '2'.
      const [least, most] = [Number(min), Number(max)];
      const isFilled = min !== '' && max !== '';
      // Equal sizes pass, and so do both limits. For example, 4 and 8 go on; 8 and 4 fail because
      // the least exceeds the most, and 2 and 12 because 12 is over 10. Text that isn't a number
      // becomes NaN, for which each comparison is false, so it ends at the notice too.
      if (isFilled && least >= Number(SMALLEST) && least <= most && most <= Number(LARGEST)) {
        // The sizes leave as the typed text, not as the numbers compared above.
        onPress({
          id: constants.CREATE_CHALLENGE_ITEM_IDS.teamSize,
          data: { minTeamMembers: min, maxTeamMembers: max },
        });
        return;
      }
      openNotice(
        navigation,
        i18n.t('createChallenge.teamSize.noFieldsTitle'),
        i18n.t('createChallenge.teamSize.noFieldsMessage'),
      );
    },
  };
});

/** How many people a team of the new challenge may have. */
export const CreateChallengeTeamSize = WithCreateChallengeTeamSizeBase(
  function CreateChallengeTeamSize(props) {
    const { i18n, navigation } = props;
    useCloseButton(navigation, props.onClose);
    useNextButton(navigation, i18n.t('next'), props.next);
    return (
      <CreateEntities.Page
        title={i18n.t('createChallenge.teamSizeTitle')}
        subtitle={props.subtitle}
      >
        <View style={styles.fields}>
          {(['min', 'max'] as const).map((size) => (
            <Input
              key={size}
              testID={`teamSize:id/${size}`}
              name={i18n.t(size)}
              value={props.sizes[size]}
              onChangeText={(text) => props.change({ [size]: text })}
              keyboardType="numeric"
              maxLength={MAX_LENGTH}
              containerStyle={styles.field}
            />
          ))}
        </View>
      </CreateEntities.Page>
    );
  },
);

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: spacing.s3 },
  field: { flex: 1 },
});
