import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { ScreenComponent } from './lazy-screen';

export type StackRow = [
  route: string,
  component: ScreenComponent,
  presentation?: NativeStackNavigationOptions['presentation'],
];

/** A stack from its table. The first row is the initial route; screens draw their own headers. */
export function createStack(rows: StackRow[]) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  return function StackNavigator() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {rows.map(([route, component, presentation]) => (
          <Stack.Screen key={route} name={route} component={component} options={{ presentation }} />
        ))}
      </Stack.Navigator>
    );
  };
}
