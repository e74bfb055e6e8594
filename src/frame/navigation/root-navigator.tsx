import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { WebViewModal } from '@/components/dialogs/web-view-modal';
import { useLinkIntake } from '@/core/linking/use-link-intake';
import { navigationRef } from '@/core/navigation/reference';
import { removeWebViewLink, selectAppNavigation } from '@/core/store/app-navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AlertModal } from '@/frame/overlays/alert-modal';

import { SplashScreen } from '../start-up/splash-screen';

import { FlightModalNavigator, FlightStackNavigator } from './stacks/flight-stacks';
import { HotelModalNavigator } from './stacks/hotel-modal';
import { HotelStackNavigator } from './stacks/hotel-stack';
import { TabNavigator } from './tab-navigator';
import { usePreloading } from './use-preloading';

const Stack = createNativeStackNavigator<ParamListBase>();

export function RootNavigator() {
  const { splashVisible, webViewLink } = useAppSelector(selectAppNavigation);
  const dispatch = useAppDispatch();
  useLinkIntake();
  usePreloading();

  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ formatter: () => 'Zentravoya' }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {splashVisible ? <Stack.Screen name="Splash" component={SplashScreen} /> : null}
        <Stack.Screen name="TabNavigator" component={TabNavigator} />
        <Stack.Screen name="FlightStack" component={FlightStackNavigator} />
        <Stack.Screen
          name="FlightModal"
          component={FlightModalNavigator}
          options={{ presentation: 'fullScreenModal' }}
        />
        <Stack.Screen name="HotelStack" component={HotelStackNavigator} />
        <Stack.Screen name="HotelModal" component={HotelModalNavigator} options={{ presentation: 'fullScreenModal' }} />
      </Stack.Navigator>
      <AlertModal />
      <WebViewModal
        title={webViewLink?.title}
        url={webViewLink?.url}
        visible={webViewLink != null}
        closeModal={() => dispatch(removeWebViewLink())}
      />
    </NavigationContainer>
  );
}
