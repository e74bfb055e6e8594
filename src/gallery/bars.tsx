/*
 * Collects sample uses of the app's bars and headers under readable names, one function for each.
 * Together they vary what can upset a layout: long titles, a missing arrow or title, a count, a
 * band below, and the premium look. The premium samples are wrapped in `HotelLook` and take their
 * background from the premium theme as well, since the two are set separately.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';

import { AnimatedHeaderTitle } from '@/components/bars/animated-header-title';
import { Header } from '@/components/bars/header';
import { ModalHeader } from '@/components/bars/modal-header';
import { NavigationBar } from '@/components/bars/navigation-bar';
import { HotelLook } from '@/components/hotel-look';
import { premiumHotelTheme } from '@/components/themes';
import { FeaturesSvg } from '@/icons/features-svg';

import type { Examples } from './example';

/**
 * Freezes a scroll position, so the title can be seen without a list to scroll: `at` 310 lies past
 * the trigger of 300, and 292 lies short of it.
 */
function ScrolledTitle({ title, at }: { title: string; at: number }) {
  // The initializer runs on the first render only; a later change of `at` would not move the
  // value.
  const [scrollY] = useState(() => new Animated.Value(at));
  return <NavigationBar titleView={<AnimatedHeaderTitle scrollY={scrollY} triggerY={300} title={title} />} />;
}

/**
 * One element shared by two samples, which works because React elements are never changed by
 * rendering.
 */
const guests = <FeaturesSvg icon="aile-oteli" width={20} height={20} />;

/**
 * The values are functions, so a sample's elements are made only when it is called. Keys must stay
 * unique, as they name the samples.
 */
export const examples: Examples = {
  'NavigationBar, with a count': () => <NavigationBar title="Antalya Otelleri" count={214} hasBottomBorder />,
  'NavigationBar, long title': () => <NavigationBar title="Antalya Serik Belek Bölgesi Aile Otelleri" count={3} />,
  'NavigationBar, in the middle': () => <NavigationBar title="Hesap Ayarları" isMarginHorizontalAuto hasBottomBorder />,
  'NavigationBar, without arrow': () => <NavigationBar title="Seyahatlerim" backButton={false} />,
  'NavigationBar, premium': () => (
    <HotelLook isPremium>
      <NavigationBar title="Premium Oteller" backgroundColor={premiumHotelTheme.backgroundColor} />
    </HotelLook>
  ),
  'AnimatedHeaderTitle at 300, 290; long': () => (
    <View>
      <ScrolledTitle title="Zentra Beach Resort" at={310} />
      <ScrolledTitle title="Zentra Beach Resort" at={292} />
      <ScrolledTitle
        title="Zentra Beach Resort & Spa Ultra All Inclusive Kids Concept Adults Only Bungalows Belek Antalya Türkiye"
        at={310}
      />
    </View>
  ),
  'Header, close mark alone': () => <Header />,
  'Header, title and line': () => <Header text="Resimler" line testID="image-screen-header" />,
  'Header, left, long': () => <Header left text="Akdeniz Kıyılarında Yedi Gece Sekiz Gün Turu" line />,
  'Header with a band': () => <Header bottomText="Kişi Sayısı" bottomIcon={guests} testID="customer-number-header" />,
  'Header, premium': () => (
    <HotelLook isPremium>
      <View style={{ backgroundColor: premiumHotelTheme.backgroundColor }}>
        <Header text="Oda Özellikleri" line />
      </View>
    </HotelLook>
  ),
  ModalHeader: () => <ModalHeader text="Sizi Arayalım" line />,
  'ModalHeader, left': () => <ModalHeader left text="Kış Otelleri Rehberi" bottomText="Uludağ" icon={guests} />,
};
