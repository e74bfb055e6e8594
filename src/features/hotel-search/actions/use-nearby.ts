import { useEffect, useState } from 'react';

import { createLatest } from '@/core/helpers/latest';
import { showDialog } from '@/platform/dialog';
import { links } from '@/platform/links';
import { location } from '@/platform/location';
import type { Position } from '@/platform/location/types';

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

/** Finds the traveller's position, or tells why it can't. Nothing more is heard of it once the screen has closed. */
export function useNearby(onFound: (position: Position) => void) {
  const [isLocating, setIsLocating] = useState(false);
  const [newest] = useState(createLatest);
  useEffect(() => newest.cancel, [newest]);

  async function locate() {
    const ticket = newest.start();
    setIsLocating(true);
    try {
      const isAllowed = await location.requestPermission();
      const position = isAllowed ? await location.readPosition() : undefined;
      if (!ticket.isLatest()) return;
      if (position) onFound(position);
      else askForSettings();
    } catch {
      if (!ticket.isLatest()) return;
      showDialog(
        'Konum Hatası',
        "Konum bilgilerinize erişilemedi. Lütfen Ayarlar'dan konum izinlerini kontrol ediniz.",
      );
    }
    setIsLocating(false);
  }

  return { isLocating, locate };
}
