import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { WebViewModal } from '@/components/dialogs/web-view-modal';
import { useLinkIntake } from '@/core/linking/use-link-intake';
import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { removeWebViewLink, selectAppNavigation } from '@/core/store/app-navigation';
import { useAppSelector } from '@/core/store/hooks';
import { AlertModal } from '@/frame/overlays/alert-modal';
import { backKey } from '@/platform/back';

import { SplashScreen } from '../start-up/splash-screen';
import { startUp } from '../start-up/start-up-flow';

import { pageOptions, risingOptions } from './page-options';
import { FlightModalNavigator, FlightStackNavigator } from './stacks/flight-stacks';
import { HotelModalNavigator } from './stacks/hotel-modal';
import { HotelStackNavigator } from './stacks/hotel-stack';
import { TabNavigator } from './tab-navigator';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Turns off the addresses that the library would work out for every page. */
const noAddresses = { enabled: false, prefixes: [] };

/** Phones do this by themselves; in a browser the Back button does it, too. */
function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

export function RootNavigator() {
  const { splashVisible, webViewLink } = useAppSelector(selectAppNavigation);
  useLinkIntake();
  useEffect(() => backKey.onPress(goBack), []);

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={noAddresses}
      documentTitle={{ formatter: () => 'Zentravoya' }}
      onReady={startUp.pagesAreReady}
    >
      <Stack.Navigator screenOptions={pageOptions}>
        {splashVisible ? <Stack.Screen name="Splash" component={SplashScreen} /> : null}
        <Stack.Screen name="TabNavigator" component={TabNavigator} options={{ animation: 'none' }} />
        <Stack.Screen name="FlightStack" component={FlightStackNavigator} />
        <Stack.Screen name="FlightModal" component={FlightModalNavigator} options={risingOptions} />
        <Stack.Screen name="HotelStack" component={HotelStackNavigator} />
        <Stack.Screen name="HotelModal" component={HotelModalNavigator} options={risingOptions} />
      </Stack.Navigator>
      <AlertModal />
      <WebViewModal
        title={webViewLink?.title}
        url={webViewLink?.url}
        visible={webViewLink != null}
        closeModal={() => store.dispatch(removeWebViewLink())}
      />
    </NavigationContainer>
  );
}
