import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { MainButton } from '@/components/main-button';
import { Text } from '@/components/text';

import type { ScreenComponent } from './lazy-screen';
import { navigate } from '@/core/navigation/reference';

/** Stands where a page is still to come, so that no press leads nowhere. */
export function placeholder(title: string): ScreenComponent {
  return function Placeholder() {
    return <PlaceholderScreen title={title} />;
  };
}

function PlaceholderScreen({ title }: { title: string }) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  // The first screen of a tab has nothing to go back to but the home tab.
  const isTabRoot = navigation.getState()?.index === 0 && navigation.getParent()?.getState()?.type === 'tab';

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]} testID="placeholder-screen">
      <NavigationBar title={title} backButton={!isTabRoot} testID="placeholder" />
      <View style={styles.body}>
        <Text fontFamily="semibold" fontSize={16}>
          Bu sayfa hazırlanıyor
        </Text>
        <Text fontFamily="regular" style={styles.line}>
          Çok yakında burada olacak.
        </Text>
        {isTabRoot ? (
          <MainButton
            label="Ana Sayfa"
            onPress={() => navigate('TabNavigator', { screen: 'Home' })}
            testID="placeholder-home-button"
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: '#fff',
  },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
  },
  line: {
    textAlign: 'center',
  },
});
