import { useCallback, useEffect } from 'react';

import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors } from '@/theme';
import { List, ListEnd, renderCustomButton, useFixedHeader } from '@/ui';

import { learnMoreModalProps, LearnText } from '../LearnText';
import { PlatformUserItem } from '../PlatformUserItem';
import type { Id } from '../types';

import { ListHead } from './ListHead';
import { NobodyHere } from './NobodyHere';
import { WithFindFriendsAndFamilyBase } from './useFindFriendsAndFamily';

/** The member's friends and family, and the search for more. */
export const FindFriendsAndFamily = WithFindFriendsAndFamilyBase(
  function FindFriendsAndFamily(props) {
    const { i18n, navigation, isSearch, rows, isLoading, isLoadingMore, isTourOpen } = props;
    const { programName, wasLearnModalShown } = props;
    const header = useFixedHeader();

    const learn = useEffectEvent(() =>
      navigateFrom(navigation, ROUTES.infoModal(), {
        ...learnMoreModalProps(i18n),
        renderText: () => (
          <LearnText
            i18n={i18n}
            paragraphs={[
              i18n.t('friendsAndFamily.learnModal.description_line1', { programName }),
              i18n.t('friendsAndFamily.learnModal.description_line2', { programName }),
            ]}
          />
        ),
        onButtonPress() {
          props.onCloseLearnModal();
          navigateFrom(navigation, ROUTES.findFriendsAndFamily());
        },
      }),
    );
    useEffect(() => {
      renderCustomButton(navigation, 'question-circle', true, undefined, () => learn());
    }, [navigation]);
    const open = useEffectEvent(() => {
      if (wasLearnModalShown) return;
      learn();
      props.showLearnFriendsAndFamilyModal();
    });
    useEffect(() => void open(), []);

    const first = rows[0];
    const renderItem = useCallback(
      ({ item }: { item: Id }) => (
        <PlatformUserItem
          userId={item}
          isSuggestedUser={isSearch}
          navigation={navigation}
          hasIconRef={!isSearch && item === first && isTourOpen}
        />
      ),
      [first, isSearch, isTourOpen, navigation],
    );
    return (
      <List
        data={rows}
        keyExtractor={String}
        renderItem={renderItem}
        automaticallyAdjustKeyboardInsets
        onScroll={header.onScroll}
        onEndReached={props.loadMore}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={<ListHead {...props} onRef={header.onRef} />}
        ListFooterComponent={<ListEnd {...props} isLoading={isLoadingMore} />}
        ListEmptyComponent={
          isLoading || isLoadingMore || props.hasFailed ? null : (
            <NobodyHere
              i18n={i18n}
              isSearch={isSearch}
              inviteByEmail={() => navigation.push(ROUTES.inviteByEmail())}
            />
          )
        }
        style={{ backgroundColor: baseColors.white }}
      />
    );
  },
);
