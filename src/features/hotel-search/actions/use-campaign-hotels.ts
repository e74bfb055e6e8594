import { useNavigation } from '@react-navigation/native';

import { HotelSearchService } from '@/core/services/hotel-search-service';
import { usePressRequest } from '@/core/services/use-request';

/** Lists the hotels with early-booking offers, to which every campaign of the list leads. */
export function useCampaignHotels(onOpen: () => void) {
  const navigation = useNavigation();
  const { isBusy, send } = usePressRequest();
  return {
    isOpening: isBusy,
    openCampaignHotels: () => send(() => HotelSearchService.routing('erken-rezervasyon-otelleri', navigation), onOpen),
  };
}
