import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { Picture } from '@/components/picture';
import { Screen } from '@/components/screen';
import { responsive } from '@/components/size-classes';
import { Touchable } from '@/components/touchable';

import { PhotoViewer } from './photo-viewer';

interface PhotoListProps {
  /** Addresses of the photos. */
  photos: readonly string[];
  /** How photos of another shape lie in their frames. */
  fit: 'contain' | 'cover';
  /** Whether a tap closes the enlarged photo, too. */
  closesByTap?: boolean;
  testID: string;
}

/** Column of photos. A press enlarges one. */
export function PhotoList({ photos, fit, closesByTap, testID }: PhotoListProps) {
  const insets = useSafeAreaInsets();
  const [enlarged, setEnlarged] = useState<number>();
  const close = () => setEnlarged(undefined);
  return (
    <Screen scrolls={false} header={<Header testID={`${testID}-header`} text="Resimler" line />}>
      <FlatList
        testID={`${testID}-photo-list`}
        data={photos}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={[styles.list, { paddingBottom: 12 + insets.bottom }]}
        renderItem={({ item, index }) => (
          <Touchable
            testID={`${testID}-photo-${index}`}
            accessibilityHint="Fotoğrafı büyüt"
            onPress={() => setEnlarged(index)}
          >
            <Picture source={item} contentFit={fit} style={styles.photo} />
          </Touchable>
        )}
      />
      {enlarged !== undefined && (
        <ModalWindow label="Fotoğraf" testID={`${testID}-modal`} animationType="fade" onRequestClose={close}>
          <Screen isDark scrolls={false} backgroundColor={colors.black}>
            <PhotoViewer
              testID={`${testID}-viewer`}
              photos={photos.map((uri) => ({ uri }))}
              firstPage={enlarged}
              onClose={close}
              closesByTap={closesByTap}
            />
          </Screen>
        </ModalWindow>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 12 },
  photo: { height: responsive.size.md(190, 390), borderRadius: 8 },
});
