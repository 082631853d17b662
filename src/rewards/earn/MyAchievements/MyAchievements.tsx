import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  List,
  ListLoading,
  LoadingFailed,
  ScrollableTabs,
  useFixedHeader,
} from '@/ui';

import type { Achievement } from '../../types';

import { AchievementItem } from './AchievementItem';
import { WithMyAchievementsBase } from './useMyAchievements';

const keyOf = ({ id, badgeStatus }: Achievement) => `${id}.${badgeStatus}`;

/** In place of the badges: they are on their way, have failed to come, or there are none. */
function Nothing(props: ViewProps<typeof WithMyAchievementsBase>) {
  if (props.isLoading) return <ListLoading />;
  if (props.hasFailed) return <LoadingFailed onRetry={props.retry} />;
  return <EmptyListSimple isBigSpace message={props.selectedTab.emptyText} />;
}

/** All badges: under way, won, to come. */
export const MyAchievements = WithMyAchievementsBase(function MyAchievements(props) {
  const { navigation, openDetails, selectedTab, achievements } = props;
  const header = useFixedHeader();
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  return (
    <List
      data={achievements}
      keyExtractor={keyOf}
      onScroll={header.onScroll}
      style={{ backgroundColor: baseColors.white }}
      ListHeaderComponent={
        <FixedHeader
          title={props.title}
          navigation={navigation}
          onRef={header.onRef}
          style={styles.header}
        />
      }
      pinned={
        <View style={{ backgroundColor: baseColors.white }}>
          <ScrollableTabs tabs={props.tabs} activeTab={selectedTab} onPress={props.tabSelected} />
        </View>
      }
      renderItem={({ item }) => (
        <AchievementItem achievement={item} achievementId={item.id} onPress={openDetails} />
      )}
      ListFooterComponent={achievements.length ? null : <Nothing {...props} />}
    />
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding },
});
