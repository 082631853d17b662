import type { ComponentType } from 'react';
import { View } from 'react-native';

import type { AppNavigation, RouteParams, ScreenProps } from '@/core/navigationRef';
import { containerStyle } from '@/theme';
import { BlockingLoading } from '@/ui';

/** Goes on from a step with the member's choice there; `extra` become parameters of the next screen. */
export type Advance = (step: string | undefined, choice?: string, extra?: RouteParams) => void;

/** What every wizard gives to its steps; a step reports its outcome and never names the next one. */
export interface StepProps extends ScreenProps {
  /** The step that the screen is shown for. */
  step: string;
  callback: Advance;
  /** The sign-in request runs. */
  isLogining?: boolean;
  /** The step that the screen was opened with, if any. */
  originStep?: string;
  updateLocalRegistrationStep?: (step: string) => void;
  updateLocalLoginStep?: (step: string) => void;
  /** Given by a flow that gathers the answers itself: takes them, and goes on from the step. */
  avoidDataSubmissionCallback?: (answers: Record<string, unknown>, step: string) => void;
  /** Names the flow around the step where that is neither sign-in nor sign-up. */
  context?: string;
  /** Leaves the whole flow. */
  quit?: () => void;
}

/** A wizard's screen as the navigation draws it: every step is one more screen of the same route. */
export interface WizardProps extends ScreenProps {
  step?: string;
}

/** What a wizard's logic answers; all of it reaches the step, under the same names. */
export interface WizardLogic {
  step: string;
  openNextPage: Advance;
  isLogining?: boolean;
}

/** The screen of each step; steps that the logic performs itself have none. */
export type StepTable = Partial<Record<string, ComponentType<StepProps>>>;

type WizardView<Logic> = ComponentType<WizardProps & Logic> & {
  COMPONENTS: StepTable;
  /** Opens a step as one more screen; without a name the wizard's first one. */
  openNextPage: (navigation: AppNavigation, ...next: Parameters<Advance>) => void;
};

/** A wizard's view: the current step's screen, covered while a sign-in runs. */
export function createWizardView<Logic extends WizardLogic>(
  route: () => string,
  COMPONENTS: StepTable,
): WizardView<Logic> {
  function StepScreen(props: WizardProps & Logic) {
    const { step, openNextPage, isLogining } = props;
    const Step = COMPONENTS[step];
    return (
      <View style={containerStyle.containerNoPadding}>
        {Step && <Step {...props} callback={openNextPage} />}
        <BlockingLoading isLoading={isLogining} />
      </View>
    );
  }
  return Object.assign(StepScreen, {
    COMPONENTS,
    openNextPage: (
      navigation: AppNavigation,
      step: string | undefined,
      _choice?: string,
      extra?: RouteParams,
    ) => navigation.push(route(), { ...extra, step }),
  });
}

/**
 * Joins a wizard's logic with its view. The logic is a hook that gets the screen's properties and the
 * view's way to open a step: it decides which step follows, performs those that have no screen, and
 * opens the others.
 */
export function withWizard<Logic extends WizardLogic>(
  useLogic: (props: WizardProps, openStep: Advance) => Logic,
) {
  return function join(StepScreen: WizardView<Logic>) {
    if (!StepScreen.openNextPage) {
      throw new Error('openNextPage should be implemented in wrapped component');
    }
    function Wizard(props: WizardProps) {
      const openStep: Advance = (...next) => StepScreen.openNextPage(props.navigation, ...next);
      return <StepScreen {...props} {...useLogic(props, openStep)} />;
    }
    return Object.assign(Wizard, { COMPONENTS: StepScreen.COMPONENTS });
  };
}
