/*
 * Lets the member pick activities for a new challenge from a searchable catalogue, with those
 * already chosen shown as removable chips. The base supplies the activities, the choice and the
 * handlers; this view passes choose and remove on to the list and puts next on the header's
 * button. The chips and the required points are handed to the list as its children.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { useLatest } from '@/core/hooks/useLatest';
import { constants } from '@/challenges/model';
import { components as tracking, type ActivityListSearchProps } from '@/challenges/tracking';
import { baseColors, commonPadding, spacing } from '@/theme';
import { CreateEntities, RemovableItem } from '@/ui';

import { Catalogue } from '../Catalogue';
import { useNextButton } from '../headerButtons';
import { RequiredPoints } from '../RequiredPoints';

import { toAmount } from './chosen';
import { WithCreateChallengeActivitiesBase } from './useCreateChallengeActivities';

type Props = ViewProps<typeof WithCreateChallengeActivitiesBase>;
/**
 * Taken from the list's own prop, so that a change of its signature shows up here as a type error.
 */
type Press = ActivityListSearchProps['onItemClick'];

/**
 * Draws nothing while the choice is empty. The chips are keyed by activityUnitId, so a unit may be
 * chosen only once.
 */
const Chosen = ({ chosen, remove, comboPoints, challengeType }: Props) =>
  chosen.length > 0 && (
    <View style={styles.chosen}>
      <ScrollView style={styles.chips} contentContainerStyle={styles.chipRows}>
        {chosen.map((one) => (
          <RemovableItem
            key={one.activityUnitId}
            text={`${one.activityName} ${toAmount(one)}`}
            onClose={() => remove(one)}
          />
        ))}
      </ScrollView>
      <RequiredPoints comboPoints={comboPoints} challengeType={challengeType} />
    </View>
  );

/** Up to five activities that count, for a goal with the quantity to do. */
export const CreateChallengeActivities = WithCreateChallengeActivitiesBase(
  function CreateChallengeActivities(props) {
    const { i18n, navigation } = props;
    // The button sits in the navigation header, outside of this tree, and so is set through a
    // hook.
    useNextButton(navigation, i18n.t('next'), props.next);
    // Holds the props of the latest drawing, so that callbacks which never change still call the
    // current handlers.
    const latest = useLatest(props);
    // The rows stay as they are while others are chosen.
    const choose = useCallback<Press>((activity) => latest.current.choose(activity), [latest]);
    // Stable for the same reason as choose; a new function at each drawing would defeat rows that
    // skip equal props.
    const remove = useCallback<Press>((activity) => latest.current.remove(activity), [latest]);
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <CreateEntities.Header
          title={i18n.t('createChallenge.activities.title')}
          subtitle={i18n.t('createChallenge.activities.subtitle')}
          style={styles.header}
        />
        <Catalogue>
          <tracking.ActivityListSearch
            activities={props.activities}
            searchKey={constants.ACTIVITIES_SEARCH_KEYS}
            addedActivities={props.chosen}
            onItemClick={choose}
            deleteActivityData={remove}
            isInModal
          >
            <Chosen {...props} />
          </tracking.ActivityListSearch>
        </Catalogue>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingTop: spacing.s3, paddingBottom: spacing.s1, paddingHorizontal: commonPadding },
  chosen: { paddingHorizontal: commonPadding, paddingBottom: spacing.s2, gap: spacing.s1 },
  // The list below keeps its place on a small phone.
  chips: { flexGrow: 0, maxHeight: 3 * spacing.s8 },
  chipRows: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 },
});
