import type { ImageStyle, StyleProp } from 'react-native';

import { Picture } from '@/components/picture';
import { settings } from '@/core/settings';

interface AirlineLogoProps {
  /** The airline's code. */
  carrier?: string;
  style?: StyleProp<ImageStyle>;
}

export function AirlineLogo({ carrier, style }: AirlineLogoProps) {
  return (
    <Picture source={carrier ? `${settings.ASSET_URL}${carrier}.png` : undefined} contentFit="contain" style={style} />
  );
}
