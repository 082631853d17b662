import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ENTITIES } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { goBack, navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services } from '@/challenges/model';
import { spacing } from '@/theme';
import { Button, CreateEntities, removeLeftButton } from '@/ui';

import { useNextButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';

const { isMember, isPersonal, isTeamChallenge } = services.helper;

export const CreateChallengeAdditionalBase = withLogic(function useCreateChallengeAdditional({
  navigation,
}: StepProps) {
  const i18n = useTranslator();
  const challengeId = useAppSelector(selectors.getLastCreatedChallengeId);
  const challenge = useAppSelector(selectors.getLastCreatedChallenge);
  const isGoal = isPersonal(challenge);
  const text = (key: string) => i18n.t(`createChallenge.${key}`);
  return {
    i18n,
    headerTitle: text(isGoal ? 'additional.titleGoal' : 'additional.title'),
    headerSubtitle: isGoal ? text('additional.subtitle') : ' ',
    detailsLabel: text(isGoal ? 'goToGoal' : 'goToChallenge'),
    canCreateTeam: isTeamChallenge(challenge) && !isMember(challenge),
    canInvite: !isGoal,
    createTeam: () => navigation.push(ROUTES.teamCreate(), { challengeId, onClose: goBack }),
    invite: () =>
      navigateFrom(navigation, ROUTES.inviteToChallenge(), {
        entityId: challengeId,
        entity: ENTITIES.challenge,
      }),
    openDetails: () => navigation.push(ROUTES.challengeDetails(), { challengeId }),
  };
});

/** What can be done with the goal or challenge that was created last. */
export const CreateChallengeAdditional = CreateChallengeAdditionalBase(
  function CreateChallengeAdditional(props) {
    const { i18n, navigation } = props;
    useNextButton(navigation, i18n.t('finish'), props.onClose);
    useEffect(() => removeLeftButton(navigation), [navigation]);
    useBackKey(navigation, () => {
      props.onClose();
      return true;
    });
    return (
      <CreateEntities.Page title={props.headerTitle} subtitle={props.headerSubtitle}>
        <View style={styles.buttons}>
          {props.canCreateTeam && (
            <Button fullWidth label={i18n.t('create_team')} onPress={props.createTeam} />
          )}
          {props.canInvite && (
            <Button
              fullWidth
              type="outlined"
              label={i18n.t('inviteUsers')}
              onPress={props.invite}
            />
          )}
          <Button
            fullWidth
            type="outlined"
            label={props.detailsLabel}
            onPress={props.openDetails}
          />
        </View>
      </CreateEntities.Page>
    );
  },
);

const styles = StyleSheet.create({ buttons: { gap: spacing.s3 } });
