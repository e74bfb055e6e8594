/*
 * Lays out the upper part of a premium hotel's page: a veiled background picture with the logo and
 * photos, the service cards, the bar passed as children, and the name. It holds no state; presses
 * and the name's layout go to the parent's callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/picture';
import { PhotoSlider } from '@/components/product-page/photo-slider';
import { responsive } from '@/components/size-classes';
import { getBgURI, getPremiumURI, getURI } from '@/core/helpers/photos';

import { HotelName } from './hotel-name';
import { PremiumInfoCards } from './premium-info-cards';
import { PremiumVeil } from './premium-veil';
import type { PageTopProps } from './standard-top';

/**
 * A limit, not a requirement: ten photos are cut to the first three, and two stay two.
 */
const PHOTOS = 3;

export function PremiumTop(props: PageTopProps) {
  const { hotelDetail, onGallery, onMap, onPremium, onNameLayout, children } = props;
  // The hotel may be missing, hence the optional chaining; without sliders the photo strip is left
  // out.
  const { hotel, sliders } = hotelDetail;
  return (
    <>
      <View style={styles.background}>
        <Picture source={getBgURI(hotel?.premiumMobileURL)} contentFit="cover" style={StyleSheet.absoluteFill} />
        <PremiumVeil />
        <Picture source={getPremiumURI(hotel?.premiumLogo)} contentFit="contain" style={styles.logo} />
        {!!sliders?.length && (
          <PhotoSlider
            testID="hotel-detail"
            photos={sliders.slice(0, PHOTOS).map(({ dynamicURL }) => getURI(dynamicURL))}
            onPress={onGallery}
          />
        )}
      </View>
      <PremiumInfoCards goPremiumLanding={onPremium} />
      <View style={styles.bar}>{children}</View>
      <HotelName name={hotel?.name} onMap={onMap} onLayout={onNameLayout} />
    </>
  );
}

/**
 * The logo's flex takes the height that the photos leave in the background.
 */
const styles = StyleSheet.create({
  background: { justifyContent: 'flex-end', minHeight: responsive.size.md(430, 560) },
  logo: { flex: 1, alignSelf: 'center', width: '60%', marginVertical: 24 },
  bar: { alignSelf: 'flex-end', marginBottom: 12, paddingHorizontal: 16 },
});
