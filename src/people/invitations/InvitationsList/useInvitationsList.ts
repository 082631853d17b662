import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { selectors as challenges } from '@/challenges/model';
import { selectors as communities } from '@/communities';
import { selectors as core } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import { withLogic } from '@/core/logic';
import type { AppNavigation, ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppState } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { usePages } from '@/core/hooks/usePages';
import { useSearch } from '@/core/hooks/useSearch';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as events } from '@/events';
import { actions as session, selectors as sessionSelectors } from '@/session';
import { baseColors } from '@/theme';
import { renderCloseModalImage, renderTextButton } from '@/ui';

import * as actions from '../actions';
import { ENTITIES, TYPES } from '../constants';
import type { Entry, ToggleMember } from '../InvitationItem';
import * as selectors from '../selectors';
import type { Entity, Id, ListType } from '../types';

type Callback = (picked: Entry[], emails: string[]) => void;

export interface InvitationsListProps {
  navigation: AppNavigation;
  route?: ScreenProps['route'];
  entity?: Entity;
  entityId?: Id;
  /** Takes those who are picked, in place of an invitation; routes carry it in a record. */
  callback?: Callback | { callback?: Callback };
  type?: ListType;
  toggleMembers?: (picked: Entry[]) => void;
  isNotificationShown?: boolean;
}

export const callbackOf = ({ callback }: Pick<InvitationsListProps, 'callback'>) =>
  typeof callback === 'function' ? callback : callback?.callback;

const TITLES: Record<string, string> = {
  [ENTITIES.COMMUNITY]: 'inviteToCommunity',
  [ENTITIES.TEAM]: 'invite_to_team',
  [ENTITIES.CHALLENGE]: 'createChallenge.additional.inviteTitle',
  [ENTITIES.EVENT]: 'inviteToEvent',
};

const NOTICES: Record<string, (state: AppState, id: Id) => unknown> = {
  [ENTITIES.CHALLENGE]: challenges.isNotificationShown,
  [ENTITIES.COMMUNITY]: communities.isNotificationShown,
  [ENTITIES.EVENT]: events.isNotificationShown,
  // A team has no mark of its own.
  [ENTITIES.TEAM]: () => true,
};

const NONE: Entry[] = [];

const isSame = (one: Entry, other: Entry) => String(one.id) === String(other.id);

/** The notice that only people of the programme can come. */
function useProgramNotice(props: InvitationsListProps) {
  const { entity, entityId = '', isNotificationShown = true } = props;
  const dispatch = useAppDispatch();
  const [programNameRestrictionHidden, setHidden] = useState(false);
  const isRetail = useAppSelector(sessionSelectors.isRetail);
  const programName = useAppSelector((state) => sessionSelectors.getCompany(state).name);
  const isMarked = useAppSelector((state) =>
    entity && NOTICES[entity] ? NOTICES[entity](state, entityId) : isNotificationShown,
  );
  return {
    isProgramRestrictionShown: isRetail && Boolean(isMarked) && !programNameRestrictionHidden,
    programName: String(programName ?? ''),
    hideProgramNameRestriction() {
      setHidden(true);
      dispatch(actions.hideProgramNotice(entity, entityId));
    },
  };
}

/** What the list offers: colleagues page by page, or all departments or regions. */
function useOffers(type: ListType, question: string) {
  const dispatch = useAppDispatch();
  const isUserInvitation = type === TYPES.USERS;
  const { companyId, userId } = useAppSelector(core.getCurrentUser);
  const users = useAppSelector(selectors.getUsers);
  const total = useAppSelector(selectors.getUsersCount);
  const departments = useAppSelector(sessionSelectors.getDepartmentsForSelect);
  const regions = useAppSelector(sessionSelectors.getRegionsForSelect);

  const isOpened = useRef(false);
  const { hasFailed, isMistaken, loadMore, reload, retry } = usePages(
    async (offset) => {
      if (type === TYPES.DEPARTMENTS) await dispatch(session.getDepartmentsList(companyId));
      if (type === TYPES.REGIONS) await dispatch(session.getRegions(companyId));
      if (!isUserInvitation) return [];
      const isSearch = isOpened.current && !offset;
      isOpened.current = true;
      const query = { search: question, offset };
      const answer = await dispatch(
        actions.getUsersToInvite(query, isSearch ? 'searchUsers' : undefined),
      );
      return answer && (answer.view?.users ?? []);
    },
    { shown: users.length, question: isUserInvitation && question, total },
  );

  const areUnitsUnanswered = useAppSelector(
    type === TYPES.REGIONS
      ? sessionSelectors.isRegionsUnanswered
      : sessionSelectors.isDepartmentsUnanswered,
  );

  const units: Entry[] = type === TYPES.REGIONS ? regions : departments;
  const entries = useMemo((): Entry[] => {
    if (isUserInvitation) return users.filter(({ id }) => String(id) !== String(userId));
    const wanted = question.toLowerCase();
    const matching = units.filter((unit) =>
      ('label' in unit ? (unit.label ?? '') : '').toLowerCase().includes(wanted),
    );
    return matching.length ? matching : units;
  }, [isUserInvitation, question, units, userId, users]);
  return {
    entries: isMistaken ? NONE : entries,
    loadMoreUsers: loadMore,
    hasFailed: isUserInvitation ? hasFailed : areUnitsUnanswered && !units.length,
    retry: isUserInvitation ? retry : () => void reload(),
  };
}

const LOADING: Record<ListType, (state: AppState) => boolean> = {
  [TYPES.USERS]: (state) => selectors.usersLoading(state, 'gettingUsers'),
  [TYPES.DEPARTMENTS]: sessionSelectors.isLoadingDepartments,
  [TYPES.REGIONS]: sessionSelectors.isLoadingRegions,
};

export const WithInvitationsListBase = withLogic(function useInvitationsList(
  props: InvitationsListProps,
) {
  const { navigation, route, entity, entityId, toggleMembers, type = TYPES.USERS } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isUserInvitation = type === TYPES.USERS;
  const callback = callbackOf(props);
  const title = TITLES[entity ?? ''] ?? TITLES[ENTITIES.COMMUNITY]!;

  const { question, isWaiting, field } = useSearch();
  const { entries, ...offers } = useOffers(type, question);
  const isLoading = useAppSelector(LOADING[type]);
  const isSearching = useAppSelector((state) => selectors.usersLoading(state, 'searchUsers'));

  const [invitedMembers, setInvitedMembers] = useState<Entry[]>([]);
  const onToggleMember = useCallback<ToggleMember>((entry, wasSelected) => {
    setInvitedMembers((picked) => {
      const others = picked.filter((one) => !isSame(one, entry));
      return wasSelected ? others : [...others, entry];
    });
  }, []);

  const close = () => {
    if (route) closeScreen({ navigation, route });
    else navigation.goBack();
  };
  const { isSending, send } = useSubmit(close);
  const sendInvitation = (userIds: Id[], emails: string[]) =>
    send(() => dispatch(actions.inviteToEntity(entity, entityId, userIds, emails)));
  const onInviteByMembers = () => {
    const ids = invitedMembers.flatMap(({ id }) => id || []);
    if (ids.length) sendInvitation(ids, []);
  };
  const onNext = useEffectEvent(() => {
    if (!callback) {
      onInviteByMembers();
      return;
    }
    callback(invitedMembers, []);
    if (isUserInvitation) close();
  });

  const report = useEffectEvent(() => toggleMembers?.(invitedMembers));
  const pickedCount = invitedMembers.length;
  const isFirst = useRef(true);
  useEffect(() => {
    if (!isFirst.current) report();
    isFirst.current = false;
  }, [pickedCount]);

  useEffect(() => renderCloseModalImage(navigation), [navigation]);
  const label = i18n.t(callback ? 'next' : 'invitation.send');
  const isIdle = isUserInvitation && !pickedCount;
  useEffect(() => {
    const color = isIdle ? baseColors.grey40 : baseColors.secondary;
    renderTextButton(navigation, label, true, color, () => onNext());
  }, [isIdle, label, navigation]);

  return {
    ...useProgramNotice(props),
    i18n,
    title: i18n.t(title),
    isUserInvitation,
    field,
    entries,
    invitedMembers,
    isLoading,
    isSearching: isWaiting || isSearching,
    invitationSending: isSending,
    onToggleMember,
    ...offers,
  };
});
