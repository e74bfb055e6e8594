import { StyleSheet } from 'react-native';

import { Picture } from '@/components/picture';
import { Touchable } from '@/components/touchable';
import { screenWidth } from '@/core/helpers/size';

import { bannerSize } from '../../logic/banner-size';
import type { ImageBannerRow } from '../../logic/result-rows';

interface HotelListImageBannerProps {
  data: ImageBannerRow;
  position: number;
  onPress: (address: string) => void;
}

export function HotelListImageBanner({ data, position, onPress }: HotelListImageBannerProps) {
  const { mobileImage, appLink } = data.detail;
  if (!mobileImage) return null;
  return (
    <Touchable
      testID={`hotel-list-image-banner-${data.routeId ?? position}`}
      accessibilityHint="Kampanya"
      disabled={!appLink}
      onPress={() => appLink && onPress(appLink)}
      style={styles.space}
    >
      <Picture source={mobileImage} contentFit="cover" style={[styles.picture, bannerSize(data.detail, screenWidth)]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  space: { marginBottom: 16 },
  picture: { borderRadius: 8 },
});
