import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { HotelAPI } from '@/core/services/hotel-api';
import { usePressRequest } from '@/core/services/use-request';

/** Opens the hotel behind a picture banner, which only has an address. */
export function useBannerLink() {
  const { send } = usePressRequest();
  return (address: string) =>
    send(
      () => HotelAPI.getRoute({ url: address.trim() }),
      ({ type, webId, name, label, title }) => {
        if (type !== 'Hotel' || !webId) throw new Error('Banner hedefi otel detayı olarak çözümlenemedi.');
        openHotelPage({ id: webId, name: name || label || title }, { fromList: true });
      },
    );
}
