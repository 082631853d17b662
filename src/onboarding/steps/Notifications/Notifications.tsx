import { useTranslator } from '@/core/hooks/useTranslator';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';

import { FLOW_STEPS } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';
import { getScreens } from '../../selectors';

const ICON = 'bell';

/** The system asks the member; what they answer is between them and the phone. */
const requestPermission =
  (): AppThunk =>
  (dispatch, _getState, { notifications }) =>
    void dispatch(notifications.actions.requestPushPermissions());

/** Why notifications are worth it, before the system's own question. */
export function Notifications({ navigation, step, onNext }: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const group = useAppSelector(getScreens)?.[FLOW_STEPS.notifications];
  return (
    <OnboardingInfoScreen
      navigation={navigation}
      icon={group?.icon_name || ICON}
      title={group?.title || i18n.t('notifications')}
      bodyText={group?.description}
      hasSkipGoBtns
      leftButtonLabel={i18n.t('later')}
      rightButtonLabel={i18n.t('continue')}
      skip={() => onNext(step, {}, true)}
      go={() => {
        dispatch(requestPermission());
        onNext(step);
      }}
    />
  );
}
