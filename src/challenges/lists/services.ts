import { tracker } from '@/core/tracker';
import { ROUTES } from '@/core/routes';
import type { AppNavigation, RouteParams } from '@/core/navigationRef';
import { t } from '@/i18n';
import { constants, type CreateChallengeStep, type NewChallenge } from '@/challenges/model';
import { ActionSheet } from '@/ui';

const { CREATE_CHALLENGE_DEFAULT_PROPS: DEFAULTS, CREATE_CHALLENGE_STEPS: STEPS } = constants;

export interface CreationActions {
  updateNewChallenge: (fields?: NewChallenge) => unknown;
  updateCreateChallengeStep: (step: CreateChallengeStep, isReset?: boolean) => unknown;
}

export const openCreateChallenge = (
  step: CreateChallengeStep,
  params: RouteParams | null | undefined,
  navigation: AppNavigation,
): void => navigation.push(ROUTES.createChallenge(), { step, ...params });

/** Asks what kind of challenge is to be created, and opens the wizard for it. */
export function createChallenge(
  params: RouteParams | null | undefined,
  isExtendedRole: boolean,
  userId: number | string | null | undefined,
  { updateNewChallenge, updateCreateChallengeStep }: CreationActions,
  navigation: AppNavigation,
): void {
  const option = (
    title: string,
    step: CreateChallengeStep,
    getFields: () => NewChallenge,
    details?: object,
  ) => ({
    title: t(title),
    onPress() {
      tracker.logEvent('add_challenge', { plus: false, ...details });
      // The wizard must find nothing of a challenge that was given up, not even as it opens.
      updateNewChallenge();
      updateNewChallenge(getFields());
      updateCreateChallengeStep(step, true);
      openCreateChallenge(step, params, navigation);
    },
  });
  const forCompany = [
    option('allCompanyMembers', STEPS.type, DEFAULTS.companyMembers),
    option('allCompanyMembersTeam', STEPS.teamSize, DEFAULTS.companyMembersTeams),
  ];
  const forAll = [
    option('createChallenge.compete.individual', STEPS.type, () => DEFAULTS.type(userId ?? '')),
    option('createChallenge.compete.team', STEPS.teamSize, DEFAULTS.teamSize, { team: true }),
  ];
  const options = isExtendedRole ? [...forCompany, ...forAll] : forAll;
  ActionSheet.open(options, null, isExtendedRole ? t('company') : null, navigation);
}
