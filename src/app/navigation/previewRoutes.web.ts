import { navigate, type RouteParams } from '@/core/navigationRef';
import { ROUTES, type RouteKey } from '@/core/routes';

// Opens finished screens that nothing leads to as yet: `postMessage({ openRoute: 'activityTrackingCalendar' })`.
type Message = { openRoute?: RouteKey; params?: RouteParams } | null;

window.addEventListener('message', ({ data }: MessageEvent<Message>) => {
  if (data?.openRoute && data.openRoute in ROUTES) navigate(ROUTES[data.openRoute](), data.params);
});
