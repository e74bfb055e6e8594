import { Image, type ImageProps } from 'expo-image';

export type PictureProps = ImageProps;

/** Any picture but the app's own icons. Most only decorate: screen readers pass over one without `alt`. */
export function Picture({ alt = '', ...rest }: PictureProps) {
  return <Image accessibilityLabel={alt} {...rest} />;
}
