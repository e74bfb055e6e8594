/*
 * Collects sample uses of buttons, tabs, texts, badges and loaders under readable names, in the
 * same shape as the gallery's bars. Most are plain elements with fixed props; the tab switcher
 * alone needs state, which a small wrapper holds. Spacing comes from the surrounding views, so the
 * components appear with little styling of their own passed in.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TabSwitcher } from '@/components/bars/tab-switcher';
import { Card } from '@/components/card';
import { CloseButton } from '@/components/close-button';
import { ErrorText } from '@/components/error-text';
import { LocationInfo } from '@/components/hotel/location-info';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { InnerLoader } from '@/components/inner-loader';
import { LinearBackground, LinearGradientBackground } from '@/components/linear-background';
import { EmptyState } from '@/components/lists/empty-state';
import { MainButton, MainButtonNew } from '@/components/main-button';
import { Option } from '@/components/option';
import { Text } from '@/components/text';

import type { Examples } from './example';

/**
 * Kept outside the component, so each render passes the same array.
 */
const tabs = [
  { value: 'all', label: 'Tümü' },
  { value: 'earned', label: 'Kazandıklarım' },
  { value: 'used', label: 'Kullandıklarım' },
];

/**
 * The switcher is told which tab is active, so something has to remember the choice for a press to
 * show. Without a colour, `tabBorderColor` is passed as undefined.
 */
function Tabs({ color }: { color?: string }) {
  // Must start as one of the values in `tabs`, or no entry would match the active tab.
  const [tab, setTab] = useState('all');
  return <TabSwitcher tabs={tabs} activeTab={tab} onTabChange={setTab} tabBorderColor={color} />;
}

/**
 * Handlers here are empty or left out: the samples show looks, and a press leads nowhere. Each
 * `testID` differs, so that variants of one component can be told apart.
 */
export const examples: Examples = {
  'Text, ErrorText': () => (
    <View style={{ paddingHorizontal: 12 }}>
      <Text>Orta kalınlık, 14 punto</Text>
      <Text fontFamily="bold" fontSize={18}>
        Kalın başlık: İğne, çığ, şömine
      </Text>
      <ErrorText>Ad alanı zorunludur.</ErrorText>
    </View>
  ),
  'Option, in a Card': () => (
    <Card style={{ padding: 0 }}>
      <Option label="Hesap Ayarlarım" icon="settings" onPress={() => {}} testID="option" />
      <Option image arrowDirection="down" isExpanded={false} onPress={() => {}} testID="option-club" />
    </Card>
  ),
  // The plain and the loading variant share a label, which leaves `loading` as the only visible
  // prop that differs.
  MainButton: () => <MainButton label="Devam Et" testID="main-button" />,
  'MainButton, loading': () => <MainButton label="Devam Et" loading testID="main-button-loading" />,
  'MainButtonNew, in two colours, with a long label': () => (
    <View style={{ gap: 8, paddingHorizontal: 20 }}>
      <MainButtonNew label="Yeni Tatil Planla" testID="new-button" />
      <MainButtonNew
        label="Rezervasyonu Tamamla ve Ödeme Adımına Güvenle Devam Et"
        color="rgb(0, 145, 84)"
        testID="new-button-long"
      />
      <MainButtonNew label="Yeni Tatil Planla" loading testID="new-button-loading" />
    </View>
  ),
  CloseButton: () => <CloseButton />,
  // Two instances with separate state: choosing a tab in one leaves the other as it was.
  TabSwitcher: () => (
    <View style={{ gap: 8, paddingHorizontal: 20 }}>
      <Tabs />
      <Tabs color="rgb(17, 91, 185)" />
    </View>
  ),
  // Gets a button label but no handler, so only the layout of icon, text and button is on show.
  EmptyState: () => (
    <View style={{ paddingHorizontal: 20 }}>
      <EmptyState
        icon="reservation-calender"
        emptyText="Aktif Rezervasyonunuz Bulunmamaktadır."
        buttonLabel="Yeni Tatil Planla"
      />
    </View>
  ),
  'MealTypeBadge, LocationInfo': () => (
    <View style={{ gap: 8, paddingHorizontal: 20 }}>
      <View style={{ flexDirection: 'row' }}>
        <MealTypeBadge mealType="Oda Kahvaltı" />
        <MealTypeBadge mealType="Ultra Her Şey Dahil" index={1} />
      </View>
      <LocationInfo cityName="Antalya" areaName="Serik" areaSubName="Belek" />
      <LocationInfo cityName="Muğla" areaSubName="Ölüdeniz" fontSize={12} textColor="rgba(63, 84, 108, 0.5)" />
    </View>
  ),
  InnerLoader: () => <InnerLoader />,
  // The heights of 3 and 60 are set on the views around the gradients, which receive no size
  // themselves; the first is a thin line, the second a band between two given colours.
  Gradients: () => (
    <View style={{ gap: 8 }}>
      <View style={{ height: 3 }}>
        <LinearBackground />
      </View>
      <View style={{ height: 60 }}>
        <LinearGradientBackground fromColor="#782a8f" toColor="#8573c8" />
      </View>
    </View>
  ),
};
