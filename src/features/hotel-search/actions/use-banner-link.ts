import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { HotelAPI } from '@/core/services/hotel-api';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { selectHotelListData } from '@/core/store/hotel';

const readList = () => selectHotelListData(store.getState());

async function openHotelBehind(address: string, isInFront: () => boolean) {
  const list = readList();
  // Late answers don't cover what the traveller does by then, in this list or elsewhere.
  const isAwaited = () => isInFront() && readList() === list;
  try {
    const { type, webId, name, label, title } = await HotelAPI.getRoute({ url: address.trim() });
    if (type !== 'Hotel' || !webId) throw new Error('Banner hedefi otel detayı olarak çözümlenemedi.');
    if (isAwaited()) openHotelPage({ id: webId, name: name || label || title }, { fromList: true });
  } catch (error) {
    if (isAwaited()) showErrorMessage(error);
  }
}

/** Opens the hotel behind a picture banner, which only has an address. Each banner is looked up once at a time. */
export function useBannerLink() {
  const navigation = useNavigation();
  const [running] = useState(() => new Set<string>());
  return (address: string) => {
    if (running.has(address)) return;
    running.add(address);
    void openHotelBehind(address, () => navigation.isFocused()).then(() => running.delete(address));
  };
}
