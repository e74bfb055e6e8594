/*
 * Shows hotel photos one at a time on black, starting from the one that was pressed. The route's
 * images pass through viewerPages, and the viewer and the back key share one way to close.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PhotoViewer } from '@/components/photos/photo-viewer';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { useBackKey } from '@/core/navigation/use-back-key';

import { viewerPages } from '../logic/gallery';

export function HotelGalleryFullscreenScreen({ route }: ScreenProps<HotelStackRoutes, 'HotelGalleryFullscreenScreen'>) {
  const { images, initialIndex } = route.params;
  const { closeByPress } = useCloseScreen();
  // The two belong together: firstPage counts in pages, while initialIndex counts in the images of
  // the route.
  const { pages, firstPage } = viewerPages(images, initialIndex);
  // Returns true in the manner of React Native's back handler, where it means that the press has
  // been dealt with and must not go on to the navigator.
  const close = () => {
    closeByPress();
    return true;
  };
  // Registered outside the branch below, so the back key also closes the screen when there are no
  // pages and no viewer to offer its own onClose.
  useBackKey(close);

  return (
    <Screen isDark scrolls={false} backgroundColor={colors.black}>
      {pages.length > 0 ? (
        <PhotoViewer testID="hotel-gallery-fullscreen" photos={pages} firstPage={firstPage} onClose={close} />
      ) : (
        <View style={styles.empty}>
          <Text color={colors.white}>Görsel bulunamadı</Text>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ empty: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
