/*
 * Shows the update prompt while the version alert slice asks for it, and leads to the store that
 * fits the platform. The outer component reads the slice and turns the type into whether a close
 * cross is drawn; the inner one picks addresses and lays out the box. Pressing a store button
 * leaves the slice alone, so the prompt is still there when the user comes back from the store.
 * Only the cross hides it.
 */
import { Image, Platform, StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { selectAndroidUrl, selectHuaweiUrl, selectIOSUrl } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { hideVersionAlert, selectVersionAlert } from '@/core/store/version-alert';
import { links } from '@/platform/links';

/** Opens the store. The prompt stays, whether or not that succeeds. */
export function openStore(address: string) {
  // An empty address is skipped, and a failed opening is swallowed, since a rejected promise would
  // otherwise go unhandled.
  if (address) links.openAddress(address).catch(() => {});
}

/** Asks for an update; a forced one can't be dismissed. */
export function VersionAlertModal() {
  const { show, message, type } = useAppSelector(selectVersionAlert);
  if (!show) return null;
  // Only 'info' may be closed; a type other than that gets no cross, so the strict form is the
  // default.
  return <UpdatePrompt message={message} canClose={type === 'info'} />;
}

/**
 * Each colour serves as both the border and the label of its store's button.
 */
const storeColors = { googlePlay: '#1b82d1', appGallery: '#f65152', appStore: '#209cf8' };

/**
 * Split from the component above so that the hooks for addresses, window size and insets run only
 * while the prompt shows; that component returns early, and hooks can't follow an early return.
 */
function UpdatePrompt({ message, canClose }: { message: string; canClose: boolean }) {
  // `||` rather than `??`, because `toAppConfig` fills a missing address with an empty string,
  // which must fall back to the settings too.
  const androidUrl = useAppSelector(selectAndroidUrl) || settings.GOOGLE_PLAY_STORE_URL;
  const huaweiUrl = useAppSelector(selectHuaweiUrl) || settings.APP_GALLERY_STORE_URL;
  const iosUrl = useAppSelector(selectIOSUrl);
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // Leaves 20 on each side of a narrow window and never exceeds 500 or nine tenths of the width:
  // 320 gives 280, 450 gives 405 (not 410), and 800 gives 500.
  const boxWidth = Math.min(width < 500 ? width - 40 : 500, width * 0.9);

  // The empty `onRequestClose` makes Android's back button do nothing, for an offered update as
  // well as a forced one; closing goes through the cross alone.
  return (
    <ModalWindow label="Dikkat!" animationType="fade" testID="alertModal" onRequestClose={() => {}}>
      <View style={[styles.backdrop, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={[styles.box, { width: boxWidth }]} accessibilityRole="alert">
          <View style={styles.header}>
            <Text fontFamily="semibold" fontSize={20} color={colors.ink}>
              Dikkat!
            </Text>
            {canClose ? (
              <CloseCross testID="version-alert-close-button" onPress={() => store.dispatch(hideVersionAlert())} />
            ) : null}
          </View>
          <Image source={require('@/assets/png/zvswitch.jpeg')} style={styles.picture} resizeMode="contain" />
          <Text look="body" color={colors.ink} style={styles.message}>
            {message}
          </Text>
          {Platform.OS === 'ios' ? (
            <StoreButton
              color={storeColors.appStore}
              onPress={() => openStore(iosUrl)}
              testID="version-alert-app-store-button"
            />
          ) : (
            <>
              <StoreButton
                badge={require('@/assets/png/stores/googleplay.png')}
                color={storeColors.googlePlay}
                onPress={() => openStore(androidUrl)}
                testID="version-alert-google-play-button"
              />
              <StoreButton
                badge={require('@/assets/png/stores/appgallery.png')}
                color={storeColors.appGallery}
                onPress={() => openStore(huaweiUrl)}
                testID="version-alert-app-gallery-button"
              />
            </>
          )}
        </View>
      </View>
    </ModalWindow>
  );
}

interface StoreButtonProps {
  /**
   * Left out for the App Store button, which then shows its label without a picture.
   */
  badge?: ImageSourcePropType;
  color: string;
  onPress: () => void;
  testID: string;
}

/**
 * The label is the same for each store, so `testID`, and the badge where there is one, tell the
 * buttons apart.
 */
function StoreButton({ badge, color, onPress, testID }: StoreButtonProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={[styles.button, { borderColor: color }]}>
      {badge && <Image source={badge} style={styles.badge} />}
      <Text look="price" color={color}>
        Güncelle
      </Text>
    </Touchable>
  );
}

/**
 * The button's radius of 22 is half its height of 44, which makes the ends round; change the two
 * together.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.messageShade,
  },
  box: {
    alignItems: 'center',
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'space-between',
  },
  picture: {
    width: 160,
    height: 120,
    marginVertical: 12,
  },
  message: {
    marginBottom: 16,
    lineHeight: 21,
    textAlign: 'center',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 200,
    height: 44,
    marginTop: 10,
    borderWidth: 1,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  badge: {
    width: 22,
    height: 22,
  },
});
