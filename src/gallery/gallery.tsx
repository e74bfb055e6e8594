import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { TabSwitcher } from '@/components/bars/tab-switcher';
import { colors } from '@/components/colors';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Text } from '@/components/text';
import { store } from '@/core/store';
import { AlertModal } from '@/frame/overlays/alert-modal';

import * as bars from './bars';
import * as buttons from './buttons';
import * as dialogs from './dialogs';
import type { Examples } from './example';
import * as fields from './fields';
import * as hotels from './hotels';
import * as html from './html';
import * as icons from './icons';
import * as lists from './lists';
import * as pickers from './pickers';
import * as results from './results';
import * as swipers from './swipers';
import * as transport from './transport';

/** Examples by group of controls; new files are entered here. */
const groups: Record<string, { examples: Examples }> = {
  buttons,
  bars,
  fields,
  pickers,
  dialogs,
  lists,
  results,
  hotels,
  html,
  swipers,
  transport,
  icons,
};

const tabs = Object.keys(groups).map((value) => ({ value, label: value }));

const Stack = createNativeStackNavigator();

/** Every shared control in its states. A separate entry point, not part of the app's bundle. */
export function Gallery() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Gallery" component={GalleryScreen} />
          </Stack.Navigator>
          <AlertModal />
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
  );
}

function GalleryScreen() {
  const [group, setGroup] = useState('buttons');
  return (
    <View style={styles.page}>
      <SidewaysScroll style={styles.tabs} contentContainerStyle={{ flexGrow: 1, minWidth: tabs.length * 72 }}>
        <View style={styles.page}>
          <TabSwitcher tabs={tabs} activeTab={group} onTabChange={setGroup} />
        </View>
      </SidewaysScroll>
      <ScrollView keyboardShouldPersistTaps="handled">
        {Object.entries(groups[group]?.examples ?? {}).map(([title, Example]) => (
          // The dropdown's list reaches over its neighbours.
          <View key={title} style={[styles.example, title === 'DropdownInner' && styles.raised]}>
            <Text fontSize={11} color="#9a5b00" style={styles.title}>
              {title}
            </Text>
            <Example />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { flexGrow: 0, flexShrink: 0 },
  example: { gap: 4, paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: colors.line },
  raised: { zIndex: 1 },
  title: { paddingHorizontal: 20 },
});
