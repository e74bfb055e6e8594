import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { ScreenComponent } from './lazy-screen';
import { ScreenBoundary } from './screen-boundary';

type Row<Params> =
  | ScreenComponent<Params>
  | { screen: ScreenComponent<Params>; presentation: NativeStackNavigationOptions['presentation'] };

/** Every route of a stack with its screen. The first one is where the stack begins. */
export type StackTable<Routes> = { [Name in keyof Routes]-?: Row<Routes[Name]> };

/** Screens draw their own headers. One that fails while drawing leaves a way back, and the others as they are. */
export function createStack<Routes>(table: StackTable<Routes>) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const rows = Object.entries(table) as [string, Row<unknown>][];
  return function StackNavigator() {
    return (
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        {rows.map(([name, row]) => {
          const { screen, presentation } = 'screen' in row ? row : { screen: row, presentation: undefined };
          return <Stack.Screen key={name} name={name} component={screen as ComponentType} options={{ presentation }} />;
        })}
      </Stack.Navigator>
    );
  };
}
