import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import type { RootRoutes, TabStacks } from './routes';

/** The app's one navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/**
 * Does nothing until the container is ready. The tabs and the two result lists stand once: going to them closes what lies
 * above.
 */
export function navigate<Name extends keyof RootRoutes>(name: Name, params?: RootRoutes[Name]) {
  if (!navigationRef.isReady()) return;
  // The keyboard would cover the new page, and keep writing into the old one.
  Keyboard.dismiss();
  const page = params !== undefined && 'screen' in params ? params : undefined;
  const isList = page?.screen === 'HotelListScreen' || page?.screen === 'TourList';
  const front = navigationRef.getRootState()?.routes.at(-1);
  if (page?.screen && front?.name === name && front.state?.key) {
    // Sent to the stack in front: through the root, the library draws all open pages twice.
    const action = CommonActions.navigate(page.screen, page.params, { pop: isList });
    return navigationRef.dispatch({ ...action, target: front.state.key });
  }
  // A copy, since the library opens a stack at its first screen when it is given the same record twice.
  const target = params && { ...params, ...(isList && { pop: true }) };
  navigationRef.dispatch(CommonActions.navigate(name, target, { pop: isList || name === 'TabNavigator' }));
}

function focusedTab() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const { routes = [], index = 0 } = root?.routes.find(({ name }) => name === 'TabNavigator')?.state ?? {};
  return routes[index]?.name;
}

/**
 * Goes to a tab and, if given, to a screen of its stack. The stack's first screen stays below that one,
 * and a screen that is already open in the stack is returned to. Back leads to the tab from which it was opened.
 */
export function openInTabs<Tab extends keyof TabStacks, Screen extends keyof TabStacks[Tab]>(
  tab: Tab,
  screen?: Screen,
  params?: TabStacks[Tab][Screen],
) {
  const openedFrom = focusedTab();
  const inner = screen && {
    screen,
    params: openedFrom === tab ? params : { ...params, openedFrom },
    initial: false,
    pop: true,
  };
  navigate('TabNavigator', { screen: tab, params: inner } as RootRoutes['TabNavigator']);
}

/** Listeners for the screens of the tabs' stacks. */
export const backToOpener = ({ route: { params } }: { route: { params?: object } }) => ({
  beforeRemove({ data: { action } }: { data: { action: { type: string } } }) {
    const { openedFrom } = (params ?? {}) as { openedFrom?: keyof TabStacks };
    if (openedFrom && ['GO_BACK', 'POP'].includes(action.type)) openInTabs(openedFrom);
  },
});
