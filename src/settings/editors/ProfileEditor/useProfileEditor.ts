import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, type AppThunk } from '@/core/state';

import { EDITOR_TABS } from '../../constants';

type EditorTab = keyof typeof EDITOR_TABS;

interface ProfileItem {
  id: EditorTab;
  title: string;
  subtitle?: string;
  onPress: () => void;
}

const reloadTopics =
  (): AppThunk =>
  (dispatch, _getState, { onboarding }) =>
    void dispatch(onboarding.actions.getHealthTopics());

export const WithProfileEditorBase = withLogic(function useProfileEditor({
  navigation,
}: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const getHealthTopics = () => dispatch(reloadTopics());

  /** The lists of the onboarding save what is chosen, and leave the closing to who opened them. */
  const openList = (route: string) =>
    navigation.push(route, {
      hideBottomButton: true,
      fromProfile: true,
      callback() {
        navigation.goBack();
        getHealthTopics();
      },
    });
  const getProfileItems = (onPress: Record<EditorTab, () => void>): ProfileItem[] => [
    {
      id: EDITOR_TABS.personal,
      title: i18n.t('basicPhysicalDetails'),
      subtitle: i18n.t('physicalDetailsDescription'),
      onPress: onPress.personal,
    },
    {
      id: EDITOR_TABS.interests,
      title: i18n.t('myWellbeingInterests'),
      onPress: onPress.interests,
    },
    { id: EDITOR_TABS.objectives, title: i18n.t('my_heatlh_obj'), onPress: onPress.objectives },
    { id: EDITOR_TABS.biometrics, title: i18n.t('biometrics'), onPress: onPress.biometrics },
  ];

  return {
    title: i18n.t('myWellbeingProfile'),
    items: getProfileItems({
      personal: () => navigateFrom(navigation, ROUTES.personalEditor()),
      interests: () => openList(ROUTES.topics()),
      objectives: () => openList(ROUTES.objectives()),
      biometrics: () => navigateFrom(navigation, ROUTES.biometricsEditor()),
    }),
  };
});
