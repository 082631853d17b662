/*
 * Draws the explore tab as a column of carousels whose state and loading come from
 * `WithExploreBase`. Each carousel gets the same loading status and reports its position under its
 * own kind, and all but the challenges also register a handle for later refreshes.
 */
import { Fragment } from 'react';

import { components as challenges } from '@/challenges/components';
import { components as communities } from '@/communities';
import { components as content } from '@/content';
import { CAROUSEL_ITEM_TYPES } from '@/core/constants';
import { components as events } from '@/events';
import { LoadingFailed } from '@/ui';

import { TabPage } from '../TabPage';

import { WithExploreBase } from './useExplore';

const { CHALLENGES, CONTENT_LIBRARY, COMMUNITIES, EVENTS } = CAROUSEL_ITEM_TYPES;

/** Joining by a team's id waits for one; nothing on this tab names any. */
const noTeamYet = () => {};

/** What a member can take part in, read and join. */
export const Explore = WithExploreBase(function Explore(props) {
  const { navigation, exploreLoadingStatus, onSnapToItem, slides, isFernwise, register } = props;
  // The props that every carousel shares. `firstItem` comes from the remembered slides, so a
  // carousel that is mounted again opens where it was left.
  const carousel = (kind: string) => ({
    navigation,
    exploreLoadingStatus,
    onSnapToItem,
    firstItem: slides[kind] ?? 0,
  });
  // The keys are needed because this element and `groups` are drawn from an array. They let React
  // move the two sections when their order changes, without mounting them anew.
  const library = (
    <content.ContentOnExplore
      key="library"
      {...carousel(CONTENT_LIBRARY)}
      onRef={register.library}
    />
  );
  const groups = (
    <communities.ExploreCommunities
      key="groups"
      {...carousel(COMMUNITIES)}
      onRef={register.communities}
    />
  );
  // A new `attempt` changes the fragment's key, which unmounts the sections and mounts fresh ones
  // that load again. The join dialog stands outside it and stays mounted.
  return (
    <TabPage title={props.title} navigation={navigation} stateChanged={props.stateChanged}>
      {props.hasFailed && <LoadingFailed onRetry={props.retry} />}
      <Fragment key={props.attempt}>
        <challenges.ExploreChallenges {...carousel(CHALLENGES)} />
        {isFernwise ? [groups, library] : [library, groups]}
        <events.Events type="allItems" {...carousel(EVENTS)} onRef={register.events} />
      </Fragment>
      <challenges.JoinChallengeByTeamId navigation={navigation} onRef={noTeamYet} />
    </TabPage>
  );
});
