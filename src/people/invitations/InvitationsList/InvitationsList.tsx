import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  BlockingLoading,
  EmptyListSimple,
  FixedHeader,
  Icon,
  List,
  ListLoading,
  LoadingFailed,
  SearchBar,
  useFixedHeader,
} from '@/ui';
import { routeScreen } from '@/ui/routeScreen';

import { AddedUsersList } from '../AddedUsersList';
import { InvitationItem, type Entry } from '../InvitationItem';

import { ProgramNotice } from './ProgramNotice';
import { callbackOf, WithInvitationsListBase } from './useInvitationsList';

type Props = ViewProps<typeof WithInvitationsListBase>;

const NO_ROWS: Entry[] = [];

const keyExtractor = ({ id }: Entry) => String(id);

/** Below the rows: what is on its way, what has failed, or that there is nobody. */
function Foot({ i18n, entries, isLoading, isSearching, hasFailed, retry }: Props) {
  if (isLoading) return <ListLoading />;
  if (isSearching) return null;
  if (hasFailed) return <LoadingFailed onRetry={retry} />;
  if (entries.length) return null;
  return (
    <EmptyListSimple
      message={i18n.t('no_users_found')}
      icon={<Icon name="question" type="light" size={spacing.s7} color={baseColors.grey50} />}
    />
  );
}

/** Colleagues, departments or regions to pick, for an invitation or for the screen that asked. */
export const InvitationsList = routeScreen(
  WithInvitationsListBase(function InvitationsList(props) {
    const { i18n, navigation, field, entries, invitedMembers, onToggleMember } = props;
    const { isUserInvitation, isSearching, isProgramRestrictionShown } = props;
    const header = useFixedHeader();

    const pickedIds = useMemo(
      () => new Set(invitedMembers.map(({ id }) => String(id))),
      [invitedMembers],
    );
    const renderItem = useCallback(
      ({ item }: { item: Entry }) => (
        <InvitationItem
          item={item}
          onToggle={onToggleMember}
          isSelected={pickedIds.has(String(item.id))}
          isUserInvitation={isUserInvitation}
        />
      ),
      [isUserInvitation, onToggleMember, pickedIds],
    );
    const picked = (
      <AddedUsersList
        data={invitedMembers}
        removeUserHandler={onToggleMember}
        isUserInvitation={isUserInvitation}
        showLoader={isSearching}
      />
    );

    // A search hides the rows; the end of what is left isn't that of the list.
    const loadMore = isSearching ? undefined : props.loadMoreUsers;

    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <List
          testID="invitations:id/list"
          data={isSearching ? NO_ROWS : entries}
          keyExtractor={keyExtractor}
          renderItem={renderItem}
          showsVerticalScrollIndicator
          automaticallyAdjustKeyboardInsets
          onScroll={header.onScroll}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          ListHeaderComponent={
            <>
              <View style={styles.head}>
                {isUserInvitation && (
                  <FixedHeader title={props.title} navigation={navigation} onRef={header.onRef} />
                )}
                <SearchBar
                  {...field}
                  placeholder={i18n.t('search')}
                  testID="invitations:id/search"
                />
              </View>
              {!isUserInvitation && picked}
            </>
          }
          pinned={isUserInvitation ? picked : undefined}
          belowPinned={isProgramRestrictionShown && <ProgramNotice {...props} />}
          ListFooterComponent={<Foot {...props} />}
        />
        <BlockingLoading
          isLoading={props.invitationSending}
          messageComponent={i18n.t('invitationSendingMessage')}
        />
      </View>
    );
  }),
  // A reload of the preview takes the function out of the route's parameters.
  (props) => !props.callback || typeof callbackOf(props) === 'function',
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { paddingHorizontal: commonPadding, paddingBottom: spacing.s1 },
});
