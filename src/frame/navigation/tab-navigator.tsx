import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useIsFocused, type ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';

import { colors } from '@/components/colors';
import { getSmallScreenSize } from '@/components/size-classes';
import { fonts } from '@/components/text';
import { openInTabs } from '@/core/navigation/reference';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { lazyScreen, type ScreenComponent } from './lazy-screen';
import { ScreenBoundary } from './screen-boundary';
import { AccountStackNavigator } from './stacks/account-stack';
import { CategoryStackNavigator } from './stacks/category-stack';
import { SearchStackNavigator } from './stacks/search-stack';

interface TabScreen {
  name: 'Search' | 'Reservation' | 'Home' | 'Category' | 'AccountStack';
  label: string;
  /** What a screen reader says, where the tab has no label. */
  words?: string;
  icon: IconName;
  component: ScreenComponent<undefined>;
  /** A press always opens the tab at its first screen. */
  opensAtRoot?: () => void;
}

export const tabScreens: TabScreen[] = [
  { name: 'Search', label: 'Ara', icon: 'search-tab-menu', component: SearchStackNavigator },
  {
    name: 'Reservation',
    label: 'Seyahatler',
    icon: 'reservations-tab-menu',
    component: lazyScreen(() => import('@/features/trips/screens/reservation-screen'), 'ReservationScreen'),
    opensAtRoot: () => openInTabs('Reservation'),
  },
  { name: 'Home', label: '', words: 'Ana Sayfa', icon: 'home-tab-menu', component: SearchStackNavigator },
  { name: 'Category', label: 'Kategoriler', icon: 'categories-tab-menu', component: CategoryStackNavigator },
  {
    name: 'AccountStack',
    label: 'Profil',
    icon: 'profile-tab-menu',
    component: AccountStackNavigator,
    opensAtRoot: () => openInTabs('AccountStack', 'AccountMain'),
  },
];

const Tab = createBottomTabNavigator<ParamListBase>();

/** The bar asks for both looks of an icon, to fade between them, but shows only one. */
function TabIcon({ icon, color, isForFocus }: { icon: IconName; color: string; isForFocus: boolean }) {
  return useIsFocused() === isForFocus && <FeaturesSvg icon={icon} width={24} height={24} color={color} />;
}

export function TabNavigator() {
  return (
    <Tab.Navigator
      initialRouteName="Home"
      backBehavior="initialRoute"
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: colors.accent,
        tabBarInactiveTintColor: colors.ink,
        // On wide windows the label would stand beside the icon, and the home button be cut off.
        tabBarLabelPosition: 'below-icon',
        // Labels are cut off where icon and text are any larger.
        tabBarIconStyle: { height: 24 },
        tabBarLabelStyle: { fontFamily: fonts.semibold, fontSize: getSmallScreenSize(10, 9), lineHeight: 15 },
        tabBarAllowFontScaling: false,
      }}
    >
      {tabScreens.map(({ name, label, words = label, icon, component, opensAtRoot }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component as ComponentType}
          options={{
            // Without a label of its own the icon takes the whole height.
            tabBarLabel: label || (() => null),
            tabBarIcon: ({ color, focused }) => <TabIcon icon={icon} color={color} isForFocus={focused} />,
            tabBarButton: (props) => <PlatformPressable {...props} accessibilityHint={words} pressOpacity={0.5} />,
            tabBarButtonTestID: `bottom-tab-${name.toLowerCase()}`,
            tabBarAccessibilityLabel: Platform.OS === 'web' ? words : `bottom-tab-${name.toLowerCase()}`,
          }}
          listeners={
            opensAtRoot && {
              tabPress: (event) => {
                event.preventDefault();
                opensAtRoot();
              },
            }
          }
        />
      ))}
    </Tab.Navigator>
  );
}
