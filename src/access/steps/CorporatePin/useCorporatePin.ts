/*
 * Sends the PIN when its last digit is typed and sorts the answer into three outcomes: a refusal
 * marks the PIN as wrong, another failure raises a toast, and success with isPin set starts the
 * check mark. The refusal is kept in local state, so errors left in the store by other screens do
 * not show here. The wizard goes on only after the view reports the end of the animation.
 */
import { useEffect, useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { addToast, isRefusal, TOAST_TYPES } from '@/core/requests';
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
  // A missing length and a length of 0 both become 4.
  const numOfDigits = useAppSelector(selectors.getGlobalSettings).pin?.numbers || DEFAULT_LENGTH;
  const isPin = useAppSelector(selectors.isPin);
  const entry = useRef<PinDotsHandle>(null);
  const isBegun = useRef(false);
  const [pin, setPin] = useState('');
  const [isRefused, setRefused] = useState(false);
  const [showCheck, setShowCheck] = useState(false);

  const { isSending, send } = useStepRequest((_company, failure) => {
    // A PIN is typed again at once, and a full entry has no button that would send it.
    if (failure) entry.current?.clearText();
    // The order matters: a refusal is a failure too, so testing for any failure first would turn a
    // wrong PIN into a toast.
    if (isRefusal(failure)) setRefused(true);
    else if (failure) dispatch(addToast(TOAST_TYPES.DANGER));
    else if (isPin) setShowCheck(true);
  });

  useEffect(() => {
    setTimeout(() => {
      // The focus empties the entry.
      if (!isBegun.current) entry.current?.focus();
    }, constants.DELAY_RENDER_TIME);
  }, [setTimeout]);

  return {
    entry,
    numOfDigits,
    pin,
    hasError: isRefused,
    isLoading: isSending,
    showCheck,
    pinReturned(text: string) {
      isBegun.current = true;
      // The first new digit takes the message away, whereas an empty text leaves it, so it
      // outlasts the emptying of the entry.
      if (text) setRefused(false);
      if (text.length === numOfDigits) {
        send(() => {
          // The text of this attempt is kept for the error message, because the entry is empty by
          // the time that is shown.
          setPin(text);
          return dispatch(actions.getProgramConfigurations({ pin: text }, { isThrowing: true }));
        });
      }
    },
    onAnimationEnd() {
      // Holds the finished check mark for half a second before it is taken down and the wizard
      // goes on.
      setTimeout(() => {
        setShowCheck(false);
        callback(step);
      }, REPORT_DELAY);
    },
  };
});
