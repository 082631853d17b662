import { useEffect, useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';
import type { PinDotsHandle } from '@/ui';

import type { StepProps } from '../../wizards/wizard';
import { useStepRequest } from '../useStepRequest';

const REPORT_DELAY = 500;
const DEFAULT_LENGTH = 4;

export const WithCorporatePinBase = withLogic(function useCorporatePin({
  step,
  callback,
}: StepProps) {
  const dispatch = useAppDispatch();
  const { setTimeout } = useTimers();
  const numOfDigits = useAppSelector(selectors.getGlobalSettings).pin?.numbers || DEFAULT_LENGTH;
  const hasError = Boolean(useAppSelector(selectors.getCompanyError));
  const isPin = useAppSelector(selectors.isPin);
  const entry = useRef<PinDotsHandle>(null);
  const isBegun = useRef(false);
  const [pin, setPin] = useState('');
  const [showCheck, setShowCheck] = useState(false);

  const { isSending, send } = useStepRequest(() => {
    if (hasError) entry.current?.clearText();
    else if (isPin) setShowCheck(true);
  });

  useEffect(() => {
    // What another screen has asked for in vain is no wrong PIN.
    dispatch(actions.clearCompanyConfigurationError());
    setTimeout(() => {
      // The focus empties the entry.
      if (!isBegun.current) entry.current?.focus();
    }, constants.DELAY_RENDER_TIME);
  }, [dispatch, setTimeout]);

  return {
    entry,
    numOfDigits,
    pin,
    hasError: hasError && pin !== '',
    isLoading: isSending,
    showCheck,
    pinReturned(text: string) {
      isBegun.current = true;
      if (text.length === numOfDigits) {
        send(() => {
          setPin(text);
          return dispatch(actions.getProgramConfigurations({ pin: text }));
        });
      }
      if (text && hasError) dispatch(actions.clearCompanyConfigurationError());
    },
    onAnimationEnd() {
      setTimeout(() => {
        setShowCheck(false);
        callback(step);
      }, REPORT_DELAY);
    },
  };
});
