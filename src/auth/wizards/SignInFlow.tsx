import { View } from 'react-native';

import type { ScreenProps } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { useAppSelector } from '@/app/state';
import { constants, selectors } from '@/session';
import { containerStyle } from '@/theme';
import { BlockingLoading } from '@/ui';

import { SignInEmail } from '../steps/SignInEmail';
import { SignInPassword } from '../steps/SignInPassword';
import type { StepProps } from '../steps/types';

const { LOGIN_STEPS } = constants;

const COMPONENTS: Record<string, React.ComponentType<StepProps> | undefined> = {
  [LOGIN_STEPS.signInEmail]: SignInEmail,
  [LOGIN_STEPS.signInPassword]: SignInPassword,
};

/** The sign-in wizard: each step is this screen once more, pushed with the step's name. */
export function SignInFlow({
  navigation,
  route,
  step = LOGIN_STEPS.signInEmail,
}: ScreenProps & { step?: string }) {
  const isLogining = useAppSelector(selectors.isLogining);
  const Step = COMPONENTS[step];
  return (
    <View style={containerStyle.containerNoPadding}>
      {Step && (
        <Step
          step={step}
          navigation={navigation}
          route={route}
          callback={(_step, _choice, extra) =>
            navigation.push(ROUTES.signInFlow(), { ...extra, step: LOGIN_STEPS.signInPassword })
          }
        />
      )}
      <BlockingLoading isLoading={isLogining} />
    </View>
  );
}
