/*
 * Shows one preference list with its checkboxes, header and save button, and keeps no choice of
 * its own. Ticks go to `toggleCheckbox` and come back through `list`, which is undefined while a
 * load runs. A failed load replaces the whole page with a retry.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  BlockingLoading,
  Button,
  FixedHeader,
  Layout,
  ListLoading,
  LoadingFailed,
  MultiSelectCheck,
  renderTextButton,
  Text,
  useFixedHeader,
} from '@/ui';

import type { withPreferencesBase } from './usePreferences';

/**
 * Derived from the logic itself, so what `usePreferences` returns needs no second declaration
 * here.
 */
type Props = ViewProps<ReturnType<typeof withPreferencesBase>>;

/** Options to tick: as a page of the walk, or opened from the member's profile. */
export function PreferencesUI(props: Props) {
  const { navigation, i18n, list, isSaving, saveData, fromProfile, headerCallback } = props;
  const header = useFixedHeader();
  // `saveData` is a new function on each render and closes over the current ticks. The wrapper
  // calls the latest one, so the header button saves what is ticked now without being set again at
  // every tick, and `save` can stay out of the dependencies.
  const save = useEffectEvent(saveData);
  const doneLabel = i18n.t('done');
  useLayoutEffect(() => {
    if (fromProfile) {
      renderTextButton(navigation, doneLabel, true, undefined, () => save());
    }
  }, [doneLabel, fromProfile, navigation]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (props.hasFailed) return <LoadingFailed onRetry={props.load} />;
  return (
    <View style={[styles.page, { backgroundColor: baseColors.white }]}>
      <MultiSelectCheck
        options={list?.options}
        selected={list?.selected}
        checkboxType="filled"
        onPressCallback={props.toggleCheckbox}
        onScroll={header.onScroll}
        listContainerStyle={styles.list}
        scrollHeader={
          <View>
            <FixedHeader
              title={props.title}
              navigation={navigation}
              headerCallback={headerCallback}
              onRef={header.onRef}
            />
            <Text style={styles.description}>{props.description}</Text>
            {!list?.options.length && <ListLoading size="large" />}
          </View>
        }
      />
      {!props.hideBottomButton && (
        <Layout.FixedModalFooterButton>
          <Button
            testID="preferences:id/save"
            label={props.isLastPageInSection ? doneLabel : i18n.t('next')}
            disabled={isSaving || !list?.selected.length}
            isLoading={isSaving}
            onPress={saveData}
          />
        </Layout.FixedModalFooterButton>
      )}
      {fromProfile && <BlockingLoading isLoading={isSaving} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  description: { marginBottom: spacing.s3 },
});
