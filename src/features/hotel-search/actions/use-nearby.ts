/*
 * Locates the traveller on request and hands the position to the caller. Two ways of failing are
 * kept apart: a refused permission offers the app settings, while a failed reading shows an error.
 */
import { useRequest } from '@/core/services/use-request';
import { showDialog } from '@/platform/dialog';
import { links } from '@/platform/links';
import { location } from '@/platform/location';
import type { Position } from '@/platform/location/types';

/**
 * Should the settings fail to open, the rejection is swallowed and nothing further is shown.
 */
function askForSettings() {
  showDialog(
    'Konum İzni Gerekli',
    "Yakınımdaki Oteller özelliğini kullanabilmek için konum izni vermeniz gerekmektedir. Ayarlar'dan konum izinlerini düzenlemek ister misiniz?",
    [
      { text: 'İptal', style: 'cancel' },
      { text: 'Ayarlar', onPress: () => void links.openAppSettings().catch(() => {}) },
    ],
  );
}

/**
 * Undefined means that permission was refused; a rejection means that something failed, and leads
 * to the other dialog.
 */
async function findPosition() {
  return (await location.requestPermission()) ? location.readPosition() : undefined;
}

/** Finds the traveller's position, or shows why that isn't possible. */
export function useNearby(onFound: (position: Position) => void) {
  const { isBusy, send, cancel } = useRequest();
  const locate = () =>
    send(
      findPosition,
      (position) => (position ? onFound(position) : askForSettings()),
      () =>
        showDialog(
          'Konum Hatası',
          "Konum bilgilerinize erişilemedi. Lütfen Ayarlar'dan konum izinlerini kontrol ediniz.",
        ),
    );
  return { isLocating: isBusy, locate, cancel };
}
