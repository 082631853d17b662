/*
 * Loads the terms or the privacy policy for the member's company or partner and hands the text to
 * the page. The text and the loading state live in the session's store, while the failure is kept
 * locally. Loading starts on mount and again when the company, the partner or the type changes.
 */
import { useCallback, useEffect, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { getCurrentUser } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { replacePDFLinks } from '@/core/utils/parsers';
import { Platform } from '@/platform/os';
import { actions, selectors } from '@/session';

import { LIST_ITEM_TYPES } from '../../constants';

interface Props extends ScreenProps {
  legalType?: string;
}

/**
 * The prop wins over the route parameter; with neither, the type is an empty string.
 */
export const WithLegalsBase = withLogic(function useLegals({
  route,
  legalType = String(route.params?.legalType ?? ''),
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { companyId, partnerId } = useAppSelector(getCurrentUser);
  const terms = useAppSelector(selectors.getTermsOfService);
  const policy = useAppSelector(selectors.getPrivacyPolicy);
  const isLoading = useAppSelector(selectors.isLoadingLegals);

  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(async () => {
    // A member with a company gets its texts; only without one is the partner asked, marked as
    // retail.
    const owner = companyId ? { companyId } : { partnerId, isRetail: true };
    // The type picks the action from a small table; a type that isn't in it gives undefined, and
    // load then sends nothing. Each load that does run sets the failure anew, so a successful
    // retry clears it.
    const ask = {
      [LIST_ITEM_TYPES.terms]: actions.getTermsOfService,
      [LIST_ITEM_TYPES.policy]: actions.getPrivacyPolicy,
    }[legalType];
    // An answer without a text has nothing to show.
    if (ask) setFailed(!(await dispatch(ask(owner)))?.content);
  }, [companyId, dispatch, legalType, partnerId]);
  useEffect(() => void load(), [load]);

  // The default covers a text that isn't loaded yet, so the page gets an empty string and shows no
  // policy.
  const { content = '' } = legalType === LIST_ITEM_TYPES.policy ? policy : terms;
  // Outside iOS the links to PDF files are rewritten before the text is shown.
  return {
    isLoading,
    hasFailed,
    load,
    title: i18n.t(
      legalType === LIST_ITEM_TYPES.terms
        ? 'auth.signUp.termsOfService'
        : 'auth.signUp.privacyPolicy',
    ),
    disclaimerText: Platform.OS === 'ios' ? content : replacePDFLinks(content),
  };
});
