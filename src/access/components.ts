/*
 * Maps screen and wizard names to lazily loaded components. Each entry pairs a dynamic import with
 * the name of the export to take from that module, so renaming an export means changing its string
 * here too.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  ChangePassword: lazy(() => import('./screens/ChangePassword'), 'ChangePassword'),
  CorporateAccountLinkFlow: lazy(
    () => import('./wizards/CorporateAccountLink'),
    'CorporateAccountLinkFlow',
  ),
  LinkAccounts: lazy(() => import('./screens/LinkAccounts'), 'LinkAccounts'),
  RenderPolicy: lazy(() => import('./screens/RenderPolicy'), 'RenderPolicy'),
  ResetPassword: lazy(() => import('./screens/ResetPassword'), 'ResetPassword'),
  SignInFlow: lazy(() => import('./wizards/SignInFlow'), 'SignInFlow'),
  SignUpFlow: lazy(() => import('./wizards/SignUpFlow'), 'SignUpFlow'),
  Welcome: lazy(() => import('./screens/Welcome'), 'Welcome'),
  // Widgets
  LocationDetails: lazy(() => import('./screens/LocationDetails'), 'LocationDetails'),
};
