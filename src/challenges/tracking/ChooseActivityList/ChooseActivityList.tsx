/*
 * Draws the searchable catalogue from which an activity is picked, with the recent ones and the
 * category tabs above it. The hook supplies lists that are already filtered, so the view keeps no
 * state of its own. A tap on a recent or a catalogue row ends in the same onSelectActivity, while
 * the header's back button goes through onCloseModal.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  EmptyListSimple,
  Input,
  List,
  ListLoading,
  LoadingFailed,
  removeLeftButton,
  renderBackModalButton,
  ScrollableTabs,
  Text,
} from '@/ui';

import { ActivityTrackItem, type RowActivity } from '../ActivityTrackItem';

import { withChooseActivityListBase } from './useChooseActivityList';

type Props = ViewProps<typeof withChooseActivityListBase>;

/**
 * Catalogue rows are told apart by their unit, since one activity may be offered in several; the
 * recent rows above use the activity's id.
 */
const keyExtractor = ({ activityUnitId }: RowActivity) => String(activityUnitId);

/**
 * The strip stays when the search leaves no recent activity: only its heading goes blank, so the
 * link to the log can still be reached.
 */
function Recent({ activityLogs, onSelectActivity, navigation }: Props) {
  const i18n = useTranslator();
  return (
    <View>
      <View style={styles.strip}>
        <Text role="heading" size="mdMedium" style={styles.stripTitle}>
          {activityLogs.length ? i18n.t('Recent') : ''}
        </Text>
        <Button
          type="text"
          size="small"
          label={i18n.t('showMyActivityLog')}
          onPress={() => navigateFrom(navigation, ROUTES.activityLogModal())}
          style={styles.link}
          testID="chooseActivity:id/log"
        />
      </View>
      {activityLogs.map((log) => (
        <ActivityTrackItem
          key={log.activityId}
          activity={log}
          onClick={onSelectActivity}
          noPlusIcon
          isCommonPadding
        />
      ))}
    </View>
  );
}

/**
 * An empty list has three causes. If the catalogue is there, the search or the category matched
 * nothing. If it is missing, a running request shows as loading, and otherwise the member can ask
 * for it again.
 */
function Nothing({ isCatalogueMissing, isLoading, loadActivities }: Props) {
  const i18n = useTranslator();
  if (!isCatalogueMissing) return <EmptyListSimple message={i18n.t('noActivities')} />;
  if (isLoading) return <ListLoading />;
  return <LoadingFailed onRetry={loadActivities} />;
}

/** The catalogue, out of which the member takes the activity to track. */
export const ChooseActivityList = withChooseActivityListBase(function ChooseActivityList(props) {
  const { navigation, title, searchText, tabs, selectedTab, onSelectActivity, onCloseModal } =
    props;
  const i18n = useTranslator();
  // The hook makes a new onCloseModal on each render. Wrapped like this, the header button calls
  // the current one and the effect below need not run again for it.
  const close = useEffectEvent(onCloseModal);
  // The header belongs to the navigator, so it is set after rendering, and again only when the
  // screen or its title changes.
  useEffect(() => {
    navigation.setOptions({ title });
    removeLeftButton(navigation);
    renderBackModalButton(navigation, true, () => close());
  }, [navigation, title]);

  // The hook keeps onSelectActivity the same, so this function stays the same too and a keystroke
  // gives the list no new renderer.
  const renderItem = useCallback(
    ({ item }: { item: RowActivity }) => (
      <ActivityTrackItem activity={item} onClick={onSelectActivity} noPlusIcon isCommonPadding />
    ),
    [onSelectActivity],
  );

  // The search field stands outside the list and stays in place, while recent rows and tabs scroll
  // with the catalogue. The list gets them as elements, not as inline components, which would be
  // mounted anew on each render.
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <Input
        isSearchBar
        value={searchText}
        placeholder={i18n.t('trackActivity.search')}
        onChangeText={props.onChangeSearchText}
        clear={props.onClearSearchText}
        autoFocus
        autoCorrect={false}
        returnKeyType="search"
        containerStyle={styles.search}
        testID="chooseActivity:id/search"
      />
      <List<RowActivity>
        data={props.filteredActivities}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        showsVerticalScrollIndicator
        automaticallyAdjustKeyboardInsets
        ListHeaderComponent={
          <>
            <Recent {...props} />
            <ScrollableTabs
              tabs={tabs}
              activeTab={selectedTab}
              onPress={props.onTabPress}
              style={[styles.tabs, { borderBottomColor: baseColors.grey80 }]}
            />
          </>
        }
        ListEmptyComponent={<Nothing {...props} />}
      />
    </View>
  );
});

/**
 * The strip's minimum height keeps the rows below from jumping when its heading goes blank.
 * Heading and link may both shrink, so long translations share the line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { paddingHorizontal: commonPadding, paddingTop: spacing.s2, paddingBottom: spacing.s1 },
  strip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: commonPadding,
    gap: spacing.s2,
  },
  stripTitle: { flexShrink: 1 },
  link: { flexShrink: 1 },
  tabs: { borderBottomWidth: 1 },
});
