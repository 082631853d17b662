import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { isFernwise } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import type { RouteScreenProps } from '@/ui/routeScreen';
import { useCloseOnce } from '@/ui/useCloseOnce';

import { finishTour } from '../actions';
import { TOURS } from '../constants';

const PICTURE = require('../../../assets/pictures/new-feature-modal-vosk-eap.png') as number;

interface Props extends RouteScreenProps {
  showTitle?: boolean;
  showImage?: boolean;
}

export const withNewFeatureModalBase = withLogic(function useNewFeatureModal({
  navigation,
  showTitle = true,
  showImage = false,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const close = useCloseOnce(navigation);
  useEffect(() => {
    tracker.logEvent('NewFeatureModal_View', { feature: 'vosk_quick_links' });
  }, []);

  const closeBy = (element: 'CloseButton' | 'X') => () => {
    if (!close()) return;
    dispatch(finishTour(TOURS.NEW_FEATURE_MODAL_VOSK_EAP_PROMO));
    tracker.logEvent(`NewFeatureModal_${element}_Click`);
  };
  return {
    title: showTitle ? i18n.t('newFeatureModal.voskEAP.title') : '',
    text: i18n.t('newFeatureModal.voskEAP.description'),
    buttonText: i18n.t('close'),
    picture: showImage ? PICTURE : undefined,
    animatedIcon: useAppSelector(isFernwise) ? 'leaf' : 'heart',
    onButton: closeBy('CloseButton'),
    onClose: closeBy('X'),
  };
});
