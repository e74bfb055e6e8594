import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/picture';
import { Touchable } from '@/components/touchable';

import type { Block } from './html-blocks';

type HtmlPictureProps = Omit<Extract<Block, { kind: 'picture' }>, 'kind'> & { onLinkPress: (address: string) => void };

/** Sized by the HTML or else by the picture itself, but never wider than its column. */
export function HtmlPicture({ source, label, width, height, address, onLinkPress }: HtmlPictureProps) {
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const [isLost, setIsLost] = useState(false);
  if (isLost) return null;

  const ratio = width && height ? width / height : natural && natural.width / natural.height;
  const picture = (
    <Picture
      source={source}
      alt={label ?? ''}
      contentFit="contain"
      onLoad={(event) => setNatural(event.source)}
      onError={() => setIsLost(true)}
      style={[
        styles.picture,
        { width: width ?? (height && ratio ? height * ratio : (natural?.width ?? '100%')), aspectRatio: ratio ?? 2 },
      ]}
    />
  );
  if (!address) return picture;
  return (
    <Touchable
      testID="html-picture-link"
      accessibilityRole="link"
      accessibilityLabel={label}
      onPress={() => onLinkPress(address)}
    >
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { maxWidth: '100%', marginVertical: 4 } });
