/*
 * Loads the disclaimer for the member's company or partner, turns its HTML into plain text with a
 * table of links, and keeps the consent. Opening the step starts the load at once and the record
 * of the registration step a second later; submit cancels that record if it is still waiting.
 * Where avoidDataSubmissionCallback is given, nothing is recorded and the consent is handed to it.
 */
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { htmlDecode, replaceBrAndATagsWithItsHrefAndReturnLinks } from '@/core/utils/parsers';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';
import { removeBackButton } from '@/ui';

import type { StepProps } from '../../wizards/wizard';

const { REGISTRATION_STEPS, USER_REGISTRATION_STEPS } = constants;
/**
 * A press after 400 ms means the record is never sent; after 1500 ms it has gone out already, and
 * clearing its timer does nothing.
 */
const RECORD_DELAY = 1000;

/** The disclaimer as plain text, in which each link stands as its address, and the links' own texts. */
function readDisclaimer(html: string) {
  // Paragraphs, breaks and mail addresses in the one form that the reader of such texts knows.
  const { text, links } = replaceBrAndATagsWithItsHrefAndReturnLinks(
    html
      .replace(/<br\s*>/gi, '<br/>')
      .replace(/<\/p>\s*(?=<)/gi, '</p><br/><br/>')
      .replace(/href="mailto:/gi, 'href="'),
  );
  // Addresses and texts are both decoded, since the text below is decoded too and an address with
  // "&amp;" would otherwise no longer match its key. Decoding comes after the tags are read, so
  // that an encoded "&lt;" is not taken for one.
  const decoded = Object.entries(links).map((link) => link.map(htmlDecode));
  return { text: htmlDecode(text), links: Object.fromEntries(decoded) as typeof links };
}

export const WithDisclaimerBase = withLogic(function useDisclaimer({
  navigation,
  callback,
  avoidDataSubmissionCallback,
}: StepProps) {
  const dispatch = useAppDispatch();
  const timers = useTimers();
  const { companyId, partnerId } = useAppSelector(selectors.getCompany);
  const isRetail = useAppSelector(selectors.isRetail);
  const { content = '' } = useAppSelector(selectors.getDisclaimer);
  const isLoading = useAppSelector(selectors.isLoadingDisclaimer);
  const [checked, setChecked] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  // The timer's id, undefined until begin has set it and wherever nothing is recorded.
  const [recording, setRecording] = useState<number>();

  const load = useCallback(async () => {
    const owner = isRetail ? { disclaimerId: partnerId, isRetail } : { disclaimerId: companyId };
    // A falsy result counts as a failure. The flag is set only when the request is over, so during
    // a retry the old failure still stands and the view hides it by isLoading.
    setFailed(!(await dispatch(actions.getDisclaimer(owner))));
  }, [dispatch, isRetail, companyId, partnerId]);

  useLayoutEffect(() => removeBackButton(navigation), [navigation]);
  const begin = useEffectEvent(() => {
    void load();
    if (avoidDataSubmissionCallback) return;
    const { disclaimer: currentRegistrationStep } = USER_REGISTRATION_STEPS;
    const record = () => void dispatch(actions.updateUser({ currentRegistrationStep }));
    setRecording(timers.setTimeout(record, RECORD_DELAY));
  });
  useEffect(() => void begin(), []);

  // Parsing is repeated only when the content or the failure flag changes, not at each tick of the
  // checkbox.
  const { text, links } = useMemo(
    // Another programme's text may still be there.
    () => readDisclaimer(hasFailed ? '' : content),
    [content, hasFailed],
  );
  return {
    checked,
    disclaimerText: text,
    links,
    isLoading,
    hasFailed,
    retry: () => void load(),
    toggle: () => setChecked((wasChecked) => !wasChecked),
    submit() {
      // The next step records itself, and a late record of this one would replace that.
      if (recording !== undefined) timers.clearTimeout(recording);
      const { disclaimer } = REGISTRATION_STEPS;
      if (avoidDataSubmissionCallback) {
        // callback is not called here: the receiver gets the consent and the step's name and has
        // to go on by itself.
        avoidDataSubmissionCallback({ disclaimerVerified: true }, disclaimer);
      } else {
        callback(disclaimer);
      }
    },
  };
});
