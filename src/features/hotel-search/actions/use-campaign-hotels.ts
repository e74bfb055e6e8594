import { useNavigation } from '@react-navigation/native';

import { HotelSearchService } from '@/core/services/hotel-search-service';
import { usePressRequest } from '@/core/services/use-request';

/** Opens the hotels with early-booking offers, the target of every campaign in the list. */
export function useCampaignHotels(onOpen: () => void) {
  const navigation = useNavigation();
  const { isBusy, send } = usePressRequest();
  return {
    isOpening: isBusy,
    openCampaignHotels: () => send(() => HotelSearchService.routing('erken-rezervasyon-otelleri', navigation), onOpen),
  };
}
