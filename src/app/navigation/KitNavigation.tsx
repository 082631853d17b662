import { NavigationContainer } from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { Provider } from 'react-redux';

import { AlertComponent, GlobalToast } from '@/ui';
import { Catalogue, CataloguePage } from '@/ui/catalogue';
import { SAMPLE_USER } from '@/ui/catalogue/samples';

import { GET_CURRENT_USER } from '@/core/actionTypes';
import { navigationRef } from '@/core/navigationRef';
import { createStore } from '../store';

import { HEADER_SHOWN, type Presentation } from './presentation';
import { ROOT_ROUTES } from './routeTables';
import { createStack } from './Stack';

const route = (name: string, component: ComponentType<never>, ...presentation: Presentation[]) => ({
  name,
  component,
  presentation: [HEADER_SHOWN, ...presentation],
});

/** Every route above the tabs is there, so that elements can open the screens that they lead to. */
const KitStack = createStack(ROOT_ROUTES, { presentation: 'modal', headerShown: false }, [
  route('Kit', Catalogue, { title: 'Component kit' }),
  route('Kit.Page', CataloguePage, { title: '' }),
]);

/** The component kit beside the app, with a store of its own: nothing of it is kept. */
export function KitNavigation({ page }: { page: string }) {
  const [store] = useState(() => {
    const created = createStore();
    created.dispatch({ type: GET_CURRENT_USER.SUCCESS, payload: { data: SAMPLE_USER } });
    return created;
  });
  const routes = [{ name: 'Kit' }, ...(page ? [{ name: 'Kit.Page', params: { page } }] : [])];
  return (
    <Provider store={store as never}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ index: routes.length - 1, routes }}
        documentTitle={{ enabled: false }}
      >
        <AlertComponent />
        <KitStack />
        <GlobalToast />
      </NavigationContainer>
    </Provider>
  );
}
