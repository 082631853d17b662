/*
 * Lets the member pick the departments or regions that compete in a new challenge, and passes them
 * on once there are enough. The list reports its selection to toggleMembers, which keeps it in
 * local state, and its callback runs confirm, which reads that state and either calls onPress or
 * shows an alert.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Alert } from '@/core/alert';
import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, type Challengee, type Id } from '@/challenges/model';
import { components as invitations } from '@/people/invitations';
import { baseColors, commonPadding, spacing } from '@/theme';
import { CreateEntities } from '@/ui';

import { useCloseButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';

const { department, region } = constants.CREATE_CHALLENGE_ITEM_IDS;
/** Nobody competes alone. */
const FEWEST = 2;

export const CreateChallengeInviteBase = withLogic(function useCreateChallengeInvite({
  step,
  onPress,
}: StepProps) {
  const i18n = useTranslator();
  const [challengees, setChallengees] = useState<Challengee[]>([]);
  // Whatever step isn't region, an undefined one included, counts as department. So type holds one
  // of two ids and can serve as the list's type, as the id for onPress and as the entity in the
  // alert.
  const type = step === region ? region : department;
  const title = type === region ? 'inviteRegions' : 'inviteDepartments';
  return {
    type,
    pageTitle: i18n.t(`createChallenge.${title}.title`),
    // Replaces the whole selection instead of adding to it, so it has to receive everything that
    // is picked and not just the last change.
    toggleMembers: (picked: { id?: Id | null }[]) =>
      setChallengees(picked.map(({ id }) => ({ id: String(id) }))),
    confirm() {
      // One entry brings the alert and the step stays open; two are passed on.
      if (challengees.length >= FEWEST) {
        onPress({ id: type, data: { challengees } });
        return;
      }
      const text = i18n.t('createChallenge.createInvitation.selectMore', { entity: type });
      Alert.alert?.('', text, [{ text: i18n.t('ok') }]);
    },
  };
});

/** The departments or regions that compete with each other. */
export const CreateChallengeInvite = CreateChallengeInviteBase(
  function CreateChallengeInvite(props) {
    useCloseButton(props.navigation, props.onClose);
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <CreateEntities.Header title={props.pageTitle} style={styles.header} />
        <invitations.InvitationsList
          navigation={props.navigation}
          type={props.type}
          toggleMembers={props.toggleMembers}
          callback={props.confirm}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingVertical: spacing.s5, paddingHorizontal: commonPadding },
});
