import { Picture, type PictureProps } from '@/components/picture';
import { settings } from '@/core/settings';

interface AirlineLogoProps extends Pick<PictureProps, 'contentPosition' | 'style'> {
  /** The airline's code. */
  carrier?: string;
}

export function AirlineLogo({ carrier, ...look }: AirlineLogoProps) {
  return (
    <Picture source={carrier ? `${settings.ASSET_URL}${carrier}.png` : undefined} contentFit="contain" {...look} />
  );
}
