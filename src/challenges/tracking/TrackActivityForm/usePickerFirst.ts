/*
 * Opens the activity list on mount and reports the form as not visible until that list calls back.
 * A ref carries the waiting flag and the callbacks of the newest render to a focus listener that
 * is registered once per navigation object. When focus comes back while the flag still stands, the
 * listener closes the form.
 */
import { useEffect, useRef, useState } from 'react';

import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors } from '@/theme';

import type { ChosenActivity } from '../ChooseActivityList';

interface Form extends ScreenProps {
  selectedActivity: ChosenActivity | null;
  onSelectActivity: (activity: ChosenActivity) => void;
  dismissModal: () => void;
}

/**
 * The member meets the choice of an activity first. The form waits below it, unseen, and leaves with it when
 * nothing was chosen, whichever way the member went back.
 */
export function usePickerFirst(form: Form) {
  const { navigation, selectedActivity } = form;
  const i18n = useTranslator();
  const [isVisible, setVisible] = useState(false);

  const latest = useRef({
    isWaiting: true,
    open: (_reveal: boolean) => {},
    leave: form.dismissModal,
  });

  const makeModalVisible = () => {
    const cardStyle = { flex: 1, backgroundColor: baseColors.white };
    navigation.setOptions({ headerShown: true, cardStyle });
    setVisible(true);
    // Written to the ref and not to state, so a focus event before the next render already finds
    // it.
    latest.current.isWaiting = false;
  };
  const showChooseActivityList = (reveal: boolean) =>
    navigateFrom(navigation, ROUTES.chooseActivityList(), {
      showBackgroundModal: reveal ? makeModalVisible : null,
      title: i18n.t('chooseActivity'),
      onSelectActivity: form.onSelectActivity,
      selectedActivity,
    });

  // Has to stand before the mount effect: effects run in order, and the first open would otherwise
  // call the empty function.
  useEffect(() => {
    latest.current.open = showChooseActivityList;
    latest.current.leave = form.dismissModal;
  });
  useEffect(() => {
    latest.current.open(true);
    return navigation.addListener('focus', () => {
      const { isWaiting, leave } = latest.current;
      if (isWaiting && navigation.isFocused()) leave();
    });
  }, [navigation]);

  return { isVisible, showChooseActivityList };
}
