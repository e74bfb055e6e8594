import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/touchable';
import { screenWidth } from '@/core/helpers/size';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { HotelAPI } from '@/core/services/hotel-api';
import { showErrorMessage } from '@/core/services/messages';

import { bannerSize } from '../../logic/banner-size';
import type { ImageBannerRow } from '../../logic/result-rows';

/** A picture that leads to one hotel. */
export function HotelListImageBanner({ data, position }: { data: ImageBannerRow; position: number }) {
  const isLookingUp = useRef(false);
  const { mobileImage, appLink } = data.detail;
  if (!mobileImage) return null;

  async function openLink() {
    if (!appLink || isLookingUp.current) return;
    isLookingUp.current = true;
    try {
      const { type, webId, name, label, title } = await HotelAPI.getRoute({ url: appLink });
      if (type !== 'Hotel' || !webId) throw new Error('Banner hedefi otel detayı olarak çözümlenemedi.');
      openHotelPage({ id: webId, name: name || label || title }, { fromList: true });
    } catch (error) {
      showErrorMessage(error);
    }
    isLookingUp.current = false;
  }

  return (
    <Touchable
      testID={`hotel-list-image-banner-${data.routeId ?? position}`}
      disabled={!appLink}
      onPress={openLink}
      style={styles.space}
    >
      <Image source={mobileImage} contentFit="cover" style={[styles.picture, bannerSize(data.detail, screenWidth)]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  space: { marginBottom: 16 },
  picture: { borderRadius: 8 },
});
