import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { backToOpener } from '@/core/navigation/reference';
import type { ScreenName } from '@/core/navigation/routes';

import type { ScreenComponent } from './lazy-screen';
import { Neighbours, rememberPreload } from './neighbours';
import { pageOptions, risingOptions } from './page-options';
import { ScreenBoundary } from './screen-boundary';

interface ScreenOptions<Params> {
  screen: ScreenComponent<Params>;
  /** Comes from below on an iPhone, and is left by its own controls alone. */
  rises?: true;
  /** Screens that are likely to open next: their code is fetched while this one is in front. */
  next?: ScreenName[];
}

type Row<Params> = ScreenComponent<Params> | ScreenOptions<Params>;

/** Screens of a stack by their routes. It begins with the first one. */
export type StackTable<Routes> = { [Name in keyof Routes]-?: Row<Routes[Name]> };

/** Screens draw their own headers. One that fails while drawing leaves a way back, and doesn't affect the others. */
export function createStack<Routes>(table: StackTable<Routes>) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const rows = Object.entries(table) as [string, Row<unknown>][];
  const screens = new Map(
    rows.map(([name, row]) => [name, 'screen' in row ? row : ({ screen: row } as ScreenOptions<unknown>)]),
  );
  for (const [name, { screen }] of screens) rememberPreload(name, screen.preload);

  return function StackNavigator() {
    return (
      <Stack.Navigator
        screenOptions={pageOptions}
        screenListeners={backToOpener}
        screenLayout={({ children, route }) => {
          const next = screens.get(route.name)?.next;
          return (
            <ScreenBoundary>
              {children}
              {next && <Neighbours names={next} />}
            </ScreenBoundary>
          );
        }}
      >
        {[...screens].map(([name, { screen, rises }]) => (
          <Stack.Screen key={name} name={name} component={screen as ComponentType} options={rises && risingOptions} />
        ))}
      </Stack.Navigator>
    );
  };
}
