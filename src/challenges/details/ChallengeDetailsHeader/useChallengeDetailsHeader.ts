import type { ReactElement, ReactNode } from 'react';
import type { ScrollView } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, services, type Id } from '@/challenges/model';
import { constants as invitations } from '@/people/invitations';
import { ActionSheet, type HeaderImageStretchableView, type InfoModalParams } from '@/ui';

import { getTeamLeaveText } from '../leaveText';

type PageProps = Parameters<typeof HeaderImageStretchableView>[0];

export interface ChallengeDetailsHeaderProps {
  challengeId: Id;
  navigation: AppNavigation;
  children: ReactNode;
  /** Closes the screen with the request by which the member leaves or deletes the challenge. */
  closeAfter: (request: Promise<unknown>) => void;
  saveScrollViewComponentRef?: (view: ScrollView | null) => void;
  onContentSizeChange?: PageProps['onContentSizeChange'];
  setOnScrollHeight?: (offset: number) => void;
  youButtonShow?: () => void;
  /** Draws a list that takes the page's place. */
  renderList?: (page: Parameters<NonNullable<PageProps['renderList']>>[0]) => ReactElement;
}

const { helper } = services;

export const WithChallengeDetailsHeaderBase = withLogic(function useChallengeDetailsHeader({
  challengeId,
  navigation,
  closeAfter,
}: ChallengeDetailsHeaderProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const challengeType = useAppSelector((state) => selectors.getChallengeType(state, challengeId));
  const role = useAppSelector(core.getCurrentUserRole);
  const isExtendedRole = useAppSelector(core.isUserExtendedRole);
  const { challengeName = '' } = challenge ?? {};

  const ask = (params: InfoModalParams) =>
    navigateFrom(navigation, ROUTES.infoModal(), {
      title: i18n.t('areYouSure'),
      isButtonVisible: false,
      ...params,
    });
  const cancel = { text: i18n.t('button_cancel') };
  const leave = () => closeAfter(dispatch(actions.leaveChallenge(challengeId)));
  const remove = () => closeAfter(dispatch(actions.deleteChallenge(challengeId)));
  const leaveChallenge = () => {
    const { name = '' } = challenge?.userEntity ?? {};
    const ofTeam = `${i18n.t('leaveTeam')} ${name} ${i18n.t('leaveTeamChallenge')}`;
    ask({
      text: getTeamLeaveText(challenge, ofTeam),
      buttons: [
        {
          text: i18n.t('button_leave_challenge'),
          isDangerText: true,
          onPress: leave,
        },
        cancel,
      ],
    });
  };
  const deleteChallengePress = () =>
    ask({
      text: helper.getDeletionString(challenge),
      checkboxLabel: i18n.t('deleteCommunityCheckbox'),
      buttons: [
        {
          text: i18n.t('button_delete_challenge', { challengeType }),
          isDangerText: true,
          isDisabled: true,
          onPress: remove,
        },
        cancel,
      ],
    });

  const openOptions = () => {
    const deletion = {
      title: i18n.t('deleteChallenge.menu', { challengeName }),
      onPress: deleteChallengePress,
    };
    const options = helper.getChallengeOptions(
      () =>
        navigateFrom(navigation, ROUTES.invitationsList(), {
          entityId: challengeId,
          entity: invitations.ENTITIES.CHALLENGE,
        }),
      () => navigateFrom(navigation, ROUTES.editChallengeImage(), { challengeId }),
      isExtendedRole,
      role ?? undefined,
      challenge,
      { title: i18n.t('leaveChallenge.menu', { challengeName }), onPress: leaveChallenge },
      deletion,
    );
    ActionSheet.open(options, options.indexOf(deletion), null, navigation);
  };

  return {
    image: helper.getImage(challenge) as PageProps['imageSource'],
    hasOptions: helper.isMember(challenge) && !helper.isAfterDeadline(challenge),
    openOptions,
  };
});
