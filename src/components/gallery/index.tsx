import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { useAppFonts } from '@/platform/fonts';

import { Text } from '../text';
import { Touchable } from '../touchable';
import * as bars from './bars';
import * as buttons from './buttons';
import * as fields from './fields';
import type { Examples } from './example';
import * as lists from './lists';
import * as overlays from './overlays';
import * as pickers from './pickers';

/** One file a group of controls; a new file is entered here. */
const groups: Record<string, { examples: Examples }> = { buttons, bars, fields, pickers, overlays, lists };

const Stack = createNativeStackNavigator();

/** Every shared control in its states. It has an entry of its own, so the app's bundle knows nothing of it. */
export function Gallery() {
  const hasFonts = useAppFonts();
  if (!hasFonts) return null;
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Gallery" component={GalleryScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
  );
}

function GalleryScreen() {
  const [group, setGroup] = useState('buttons');
  return (
    <View style={styles.page}>
      <View style={styles.tabs}>
        {Object.keys(groups).map((name) => (
          <Touchable key={name} testID={`gallery-${name}`} onPress={() => setGroup(name)}>
            <Text fontFamily={name === group ? 'bold' : 'regular'}>{name}</Text>
          </Touchable>
        ))}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {Object.entries(groups[group]?.examples ?? {}).map(([title, Example]) => (
          <View key={title} style={styles.example}>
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
  page: { flex: 1, backgroundColor: '#fff' },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 12, backgroundColor: '#f6f5f8' },
  example: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: '#eee' },
  title: { paddingHorizontal: 12, paddingBottom: 4 },
});
