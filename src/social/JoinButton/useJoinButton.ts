/*
 * Works out what the join button of a post shows and what a press on it does. The join type picks
 * the selectors that read the related item and its running request from the store, and the post's
 * own data fills in where the store has no value. From these come the note, the visibility and the
 * label. A press dispatches the action that fits the post's relation or, for team challenges,
 * opens a sheet of choices.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { actions as challenges, constants as challenge } from '@/challenges/model';
import { actions as communities } from '@/communities';
import { selectors as core } from '@/core';
import { ENTITIES, ROUTES } from '@/core/constants';
import { useMinute } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import type { Id } from '@/core/types';
import { actions as events } from '@/events';
import { actions as feed, type RelatedItem, type StreamItem } from '@/feed';
import { ActionSheet, Alert } from '@/ui';

import { getJoinType } from './joinTypes';

export interface JoinButtonProps {
  stream: StreamItem;
  navigation: AppNavigation;
  streamItemId?: Id;
  buttonStyle?: StyleProp<ViewStyle>;
}

const { CHALLENGE_ENTITY_TYPES, CHALLENGE_SUBENTITY_TYPES } = challenge;
const TEAMS: unknown[] = Object.values(CHALLENGE_SUBENTITY_TYPES);

/**
 * Both types have to match. A group challenge with another subentity type goes on to getIdentity
 * instead.
 */
const isOfTeams = ({ challengeEntityType, challengeSubentityType }: RelatedItem) =>
  challengeEntityType === CHALLENGE_ENTITY_TYPES.group && TEAMS.includes(challengeSubentityType);

/**
 * The way from a post into what it tells of. While the request runs the button says so; once the member takes
 * part it goes, and the toast tells of it.
 */
export const WithJoinButtonBase = withLogic(function useJoinButton(props: JoinButtonProps) {
  const { stream, navigation } = props;
  useMinute();
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const user = useAppSelector(core.getCurrentUser);

  const joinType = getJoinType(stream);
  const relatedToId = stream.relatedToId ?? '';
  const details = (stream.relatedItemDetails ?? {}) as RelatedItem & { isEnded?: unknown };
  // Without a join type no selector is picked: item is undefined and isJoining false, while the
  // hooks still run in the same order.
  const item = useAppSelector((state) => joinType?.getItem(state, relatedToId));
  const isJoining = useAppSelector((state) => joinType?.isJoining(state, relatedToId) ?? false);

  // The store wins as soon as it has a value, even false. The post's viewer counts only while the
  // item or its isMember is null or undefined.
  const isMember = Boolean(item?.isMember ?? stream.viewer?.isMember);
  // Whoever took part as the card appeared is offered nothing on it, even after leaving.
  const [isButtonVisibleOnFirstLoad] = useState(!isMember);

  const startsAt = item?.eventDateTime ?? details.eventDateTime;
  // isBefore without an argument compares with the present moment, so the answer is as fresh as
  // the last render. An event without a date counts as not started.
  const hasStarted =
    stream.relationTypeSlug === ENTITIES.event && Boolean(startsAt && dayjs(startsAt).isBefore());
  const isOpen = Object.keys(details).length > 0 && !Number(details.isEnded ?? 0);

  const chooseTeam = () => {
    const { challengeId } = details;
    // Travels with the route, since joining through a team dispatches no join action here. The
    // next screen can call it to update the post in the feed.
    const createdCallback = () =>
      dispatch(feed.setStreamViewerMember(relatedToId, ENTITIES.challenge));
    const open = (route: string) => () =>
      navigateFrom(navigation, route, { challengeId, createdCallback });
    const options = [
      { title: i18n.t('create_team'), onPress: open(ROUTES.teamEdit()) },
      { title: i18n.t('join_team'), onPress: open(ROUTES.joinTeam()) },
    ];
    ActionSheet.open(options, undefined, undefined, navigation);
  };

  /** As whom the member takes part; nothing where that isn't possible from here. */
  const getIdentity = (): unknown => {
    const kind = details.challengeEntityType;
    if (kind === CHALLENGE_ENTITY_TYPES.user || kind === CHALLENGE_ENTITY_TYPES.company) {
      return user.userId;
    }
    if (kind === CHALLENGE_ENTITY_TYPES.region) {
      return (user.region as { id?: Id } | null | undefined)?.id;
    }
    if (kind === CHALLENGE_ENTITY_TYPES.department) {
      Alert.alert?.('', `Challenges for ${kind}s have not been implemented.`);
    }
    // Departments, after their alert, and kinds not listed above end here, and join then sends
    // nothing.
    return undefined;
  };

  const join = () => {
    // The button keeps its handler while it shows progress, so a second press has to be stopped
    // here.
    if (isJoining || isMember) return;
    const log = (name: string) => tracker.logEvent(name, { id: relatedToId, stream: true });
    switch (stream.relationTypeSlug) {
      case ENTITIES.group: {
        const name = details.groupName ?? details.name ?? '';
        const message = i18n.t('joiningCommunityToast.success.message', { name });
        log('join_group');
        void dispatch(communities.joinCommunity(relatedToId, false, undefined, message));
        return;
      }
      case ENTITIES.event:
        log('join_event');
        void dispatch(events.joinEvent(relatedToId));
        return;
      default: {
        // Comes before the identity check, which has no answer for group challenges. Nothing is
        // logged or sent until a team is chosen on the next screens.
        if (isOfTeams(details)) {
          chooseTeam();
          return;
        }
        if (!getIdentity()) return;
        log('join_challenge');
        const [id, userId] = [Number(relatedToId), Number(user.userId)];
        void dispatch(
          challenges.joinChallenge(id, userId, false, undefined, details.challengeName),
        );
      }
    }
  };

  // The button looks at noteText first, so a started event shows the note whatever isButtonShown
  // says. A running request keeps the button up even if isMember turns true before isJoining turns
  // false.
  return {
    noteText: joinType && hasStarted ? i18n.t('eventStarted') : '',
    isButtonShown: Boolean(
      joinType && isOpen && isButtonVisibleOnFirstLoad && (isJoining || !isMember),
    ),
    isJoining,
    label: i18n.t(isJoining ? 'joinProgress' : (joinType?.join ?? 'joinEvent')),
    join,
  };
});
