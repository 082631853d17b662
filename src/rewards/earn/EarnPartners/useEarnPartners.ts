import { useCallback, useEffect, useState } from 'react';

import { useRefreshable, type OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../../actions';
import * as selectors from '../../selectors';

export interface EarnPartnersProps {
  navigation: AppNavigation;
  onRef?: OnRefreshable;
}

export const WithEarnPartnersBase = withLogic(function useEarnPartners({
  navigation,
  onRef,
}: EarnPartnersProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const load = useCallback(() => void dispatch(actions.getEarnPartners(true)), [dispatch]);
  useEffect(load, [load]);
  useRefreshable(onRef, load);
  const [activeSlide, setActiveSlide] = useState(0);
  return {
    partnersArray: useAppSelector(selectors.getEarnPartnersCarouselArray),
    earnPartnersProgramName: useAppSelector(selectors.getEarnPartnersProgramName),
    earnPartnersDescription: useAppSelector(selectors.getEarnPartnersDescription),
    isEarnPartnersEnabled: useAppSelector(selectors.isEarnPartnersEnabled),
    activeSlide,
    setActiveSlide,
    viewAllText: i18n.t('viewAllPartners'),
    viewAll: () => navigation.push(ROUTES.earnPartnersList()),
  };
});
