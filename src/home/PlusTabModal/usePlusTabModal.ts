import { services, useCreation } from '@/challenges/lists';
import { useTranslator } from '@/core/hooks/useTranslator';
import { openScreen } from '@/core/links';
import { withLogic } from '@/core/logic';
import { navigate, navigateFrom, type RouteParams, type ScreenProps } from '@/core/navigationRef';
import { ROUTES, type RouteKey } from '@/core/routes';
import { tracker } from '@/core/tracker';
import { capitalized } from '@/core/utils/capitalized';
import { dismissAllModals } from '@/core/utils/modals';

export interface MenuEntry {
  type: 'challenge' | 'event' | 'community' | 'goal' | 'track' | 'post';
  title: string;
  icon: string;
  onPress: () => void;
}

const logChoice = (event: string) => tracker.logEvent(event, { plus: true });

export const WithPlusTabModalBase = withLogic(function usePlusTabModal({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const asTitle = (key: string) => capitalized(i18n.t(key).trim().toLowerCase());
  const onClose = () => dismissAllModals(navigation);
  const addChallenge = useCreation(navigation, { onClose });

  /** Leaves the menu behind; elsewhere it stays under the next screen. */
  const replaceWith = (route: RouteKey, params?: RouteParams) => {
    navigation.goBack();
    navigate(ROUTES[route](), params);
  };
  const showMyCommunities = () => {
    navigation.goBack();
    openScreen({
      tab: ROUTES.explore(),
      screen: ROUTES.communities(),
      params: { activeTab: 'my' },
    });
  };

  const rows: MenuEntry[][] = [
    [
      {
        type: 'challenge',
        title: i18n.t('challenge'),
        icon: 'trophy-alt',
        onPress() {
          logChoice('add_challenge');
          addChallenge();
        },
      },
      {
        type: 'event',
        title: asTitle('event'),
        icon: 'calendar-alt',
        onPress() {
          logChoice('add_event');
          replaceWith('createEvent', { onClose, title: i18n.t('create_event') });
        },
      },
      {
        type: 'community',
        title: asTitle('invitationCommunity'),
        icon: 'users',
        onPress() {
          logChoice('add_group');
          const params = { onDone: showMyCommunities, onClose };
          navigateFrom(navigation, ROUTES.createCommunity(), params);
        },
      },
    ],
    [
      {
        type: 'goal',
        title: i18n.t('goal'),
        icon: 'bullseye-arrow',
        onPress() {
          logChoice('add_goal');
          services.openCreateChallenge('personalGoal', { onClose }, navigation);
        },
      },
      {
        type: 'track',
        title: i18n.t('track'),
        icon: 'stopwatch',
        onPress() {
          logChoice('track_activity');
          replaceWith('trackActivityForm');
        },
      },
      {
        type: 'post',
        title: asTitle('postButton'),
        icon: 'edit',
        onPress() {
          logChoice('add_post');
          replaceWith('feedPostEditor', { showVisibilityControl: true, onClose });
        },
      },
    ],
  ];
  return { rows, closeText: i18n.t('close') };
});
