import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch } from '@/core/state';
import { tracker } from '@/core/tracker';

import { setStartTime } from '../actions';
import type { UserTaskGroup } from '../types';

export interface SkipGoProps {
  /** A required group can't be skipped. */
  screen?: Pick<UserTaskGroup, 'required'>;
  skip?: () => unknown;
  go?: () => void;
  /** Stand above the pair. */
  customButtons?: ReactNode;
  hasSkipGoBtns?: boolean;
  hasSkipButton?: boolean;
  leftButtonLabel?: string;
  rightButtonLabel?: string;
  isButtonLoading?: boolean;
  /** Skipping the employee assistance asks first. */
  isEAP?: boolean;
  /** What the analytics learn of a skip. */
  skipEventName?: string;
  /** Under this name the time of going on is kept. */
  startTimeName?: string;
  /** One button above the other. */
  onboardingNewDesign?: boolean;
  style?: StyleProp<ViewStyle>;
  navigation: AppNavigation;
}

interface Props extends SkipGoProps {
  showInfoModal: () => void;
}

export const WithSkipGoButtonsBase = withLogic(function useSkipGoButtons(props: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { skip, go, isEAP, skipEventName, startTimeName, showInfoModal } = props;
  const isNew = props.onboardingNewDesign;
  return {
    skipButtonLabel: i18n.t(isNew ? 'later' : 'skip'),
    goButtonLabel: i18n.t(isNew ? 'continue' : 'letsGo'),
    onSkip() {
      if (skipEventName) tracker.logEvent(skipEventName);
      if (isEAP) showInfoModal();
      else void skip?.();
    },
    onGo() {
      if (startTimeName) dispatch(setStartTime(startTimeName));
      go?.();
    },
  };
});
