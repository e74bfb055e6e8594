import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { PhotoViewer } from '@/components/photos/photo-viewer';
import { Picture } from '@/components/picture';
import { Screen } from '@/components/screen';
import { responsive } from '@/components/size-classes';
import { Touchable } from '@/components/touchable';
import { getURI } from '@/core/helpers/photos';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';

/** Photos in a column. A press enlarges one. */
export function ImageScreen({ route }: ScreenProps<HotelStackRoutes, 'ImageScreen'>) {
  const { images = [] } = route.params;
  const insets = useSafeAreaInsets();
  const [enlarged, setEnlarged] = useState<number>();
  const photos = images.filter(({ dynamicURL }) => dynamicURL).map(({ dynamicURL }) => ({ uri: getURI(dynamicURL) }));
  const close = () => setEnlarged(undefined);
  return (
    <Screen scrolls={false} header={<Header testID="image-screen-header" text="Resimler" line />}>
      <FlatList
        testID="image-screen-photo-list"
        data={photos}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={[styles.list, { paddingBottom: 12 + insets.bottom }]}
        renderItem={({ item: { uri }, index }) => (
          <Touchable
            testID={`image-screen-photo-${index}`}
            accessibilityHint="Fotoğrafı büyüt"
            onPress={() => setEnlarged(index)}
          >
            <Picture source={uri} contentFit="contain" style={styles.photo} />
          </Touchable>
        )}
      />
      {enlarged !== undefined && (
        <ModalWindow testID="image-screen-modal" animationType="fade" onRequestClose={close}>
          <Screen isDark scrolls={false} backgroundColor={colors.black}>
            <PhotoViewer testID="image-screen-viewer" photos={photos} firstPage={enlarged} onClose={close} />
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
