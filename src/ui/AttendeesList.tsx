import { memo, useCallback, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, containerStyle } from '@/theme';

import { EmptyListSimple } from './EmptyListSimple';
import { List } from './List';
import { ListLoading } from './ListLoading';
import { LoadingFailed } from './LoadingFailed';

export interface Attendee {
  id?: number | string;
  userId?: number | string;
  entityId?: number | string;
}

export interface AttendeesListProps<T extends Attendee = Attendee> {
  members?: readonly T[];
  /** Asks for the next page; the caller knows whether there is one. */
  loadMore: () => void;
  isLoading: boolean;
  /** Asks again for a page; given after it has failed. */
  onRetry?: () => void;
  /** Draws one row; the second argument opens a user's profile. */
  renderAttendee: (
    member: T,
    openProfile: (id: number | string) => void,
  ) => ReactElement | null | undefined | false;
  navigation: AppNavigation;
}

export const WithAttendeesListBase = withLogic((_: AttendeesListProps) => ({
  i18n: useTranslator(),
}));

const NOBODY: Attendee[] = [];

const getKey = (member: Attendee, index: number) =>
  String(member.id ?? member.userId ?? member.entityId ?? `place ${index}`);

const Joined = WithAttendeesListBase(function AttendeesList(props) {
  const { members = NOBODY, isLoading, loadMore, onRetry, renderAttendee, navigation } = props;
  const openProfile = useCallback(
    (id: number | string) => navigateFrom(navigation, ROUTES.userProfile(), { id }),
    [navigation],
  );
  const renderItem = useCallback(
    ({ item }: { item: Attendee }) => renderAttendee(item, openProfile) || null,
    [openProfile, renderAttendee],
  );
  return (
    <View style={[containerStyle.containerHeight, styles.screen]}>
      <List
        data={members}
        keyExtractor={getKey}
        renderItem={renderItem}
        onEndReached={() => loadMore()}
        onEndReachedThreshold={0.1}
        ListFooterComponent={
          <>
            {isLoading && <ListLoading />}
            {onRetry && <LoadingFailed onRetry={onRetry} />}
          </>
        }
        ListEmptyComponent={
          isLoading || onRetry ? null : (
            <EmptyListSimple message={props.i18n.t('emptyListDefaultMessage')} />
          )
        }
      />
    </View>
  );
});

/** The people, or the teams, who belong to something: a screen of its own that loads page by page. */
export const AttendeesList = memo(Joined) as unknown as <T extends Attendee>(
  props: AttendeesListProps<T>,
) => ReactElement;

const styles = StyleSheet.create({
  screen: { backgroundColor: baseColors.white },
});
