import { Image, type ImageProps } from 'expo-image';

export type PictureProps = ImageProps;

/** Any picture but the app's few own marks. Most only decorate: a screen reader passes over one without `alt`. */
export function Picture({ alt = '', ...rest }: PictureProps) {
  return <Image accessibilityLabel={alt} {...rest} />;
}
