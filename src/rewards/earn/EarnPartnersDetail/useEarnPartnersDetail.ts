import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { openUrl } from '@/core/utils/links';

import * as actions from '../../actions';
import { EARN_PARTNERS_STATUS_TYPES } from '../../constants';
import * as selectors from '../../selectors';
import type { EarnPartner, Id, LinkRequest } from '../../types';

export const ONE_LINE = 1;
export const TWO_LINES = 2;
export const THREE_LINES = 3;

interface Props extends Pick<ScreenProps, 'navigation'> {
  partnerId: Id;
}

interface Row {
  label: string;
  value: string;
}

/** Rows without a value are left out. */
const rowsOf = (rows: [label?: string, value?: string][]): Row[] =>
  rows.flatMap(([label = '', value]) => (value ? [{ label, value }] : []));

const getDescriptions = (partner: EarnPartner) =>
  rowsOf([
    [partner.howToEarnLabel, partner.howToEarnDescription],
    [partner.pointsEarnRateLabel, partner.pointsEarnRateDescription],
    [partner.instructionsLabel, partner.instructionsDescription],
  ]);

const getLinks = (partner: EarnPartner) =>
  rowsOf([
    [partner.partnerWebsiteLabel, partner.partnerWebsiteUrl],
    [partner.informationalWebsiteLabel, partner.informationalWebsiteUrl],
    [partner.acctCreationWebsiteLabel, partner.acctCreationUrl],
    [partner.termsAndConditionsLabel, partner.termsAndConditionsUrl],
  ]);

type Change = (link: LinkRequest) => ReturnType<typeof actions.unlinkEarnPartnerLink>;

export const WithEarnPartnersDetailBase = withLogic(function useEarnPartnersDetail({
  partnerId,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const partner = useAppSelector((state) => selectors.getEarnPartner(state, partnerId));
  const isLinking = Boolean(useAppSelector(selectors.isLinkingEarnPartner));
  const isLoading = Boolean(useAppSelector(selectors.isLoadingEarnPartner));
  const hasLoaded = useFirstLoaded(isLoading);
  const load = () => void dispatch(actions.getEarnPartner(partnerId));
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  const [typed, setTyped] = useState<string>();
  const [identifierFieldError, setError] = useState('');
  // A new link begins with an empty field; a number that the partner refused is there to correct.
  const isRefused = partner?.status === EARN_PARTNERS_STATUS_TYPES.ERROR;
  const userAccountNumber = typed ?? (isRefused ? (partner.accountNumber ?? '') : '');

  // Once the platform has agreed, its record tells the number.
  const { isSending, send } = useSubmit(() => setTyped(undefined), { canRepeat: true });
  const change = (event: string, action: Change) => {
    if (!partner) return;
    const { earnPartnerId } = partner;
    tracker.logEvent('earnPartner', { event, id: earnPartnerId });
    send(() => dispatch(action({ earnPartnerId, accountNumber: userAccountNumber })));
  };
  const link = (event: string, action: Change) => () => {
    setError(userAccountNumber ? '' : i18n.t('membershipIdentifierRequiredError'));
    if (userAccountNumber) change(event, action);
  };
  return {
    partner,
    hasFailed: !partner && hasLoaded && !isLoading,
    load,
    partnerDescriptions: partner ? getDescriptions(partner) : [],
    listItems: partner ? getLinks(partner) : [],
    userAccountNumber,
    onChangeNumber: setTyped,
    identifierFieldError,
    showLinkingStatus: isSending || isLinking,
    linkPartner: link('link', actions.linkNewEarnPartnerLink),
    updateLinkPartner: link('update', actions.updateEarnPartnerLink),
    unlinkPartner: () => change('unlink', actions.unlinkEarnPartnerLink),
    openAddress(url?: string) {
      if (!url) return;
      tracker.logEvent('earnPartner', { event: 'open', url });
      openUrl(url);
    },
  };
});
