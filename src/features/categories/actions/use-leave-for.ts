import { useCloseScreen } from '@/components/use-close-screen';
import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { store } from '@/core/store';
import { hideLoader, showLoader } from '@/core/store/loader';

/** Time for the screen to close before another opens. */
const LEAVES_MS = 500;

/** Closes the screen, then opens a page of the web site where the screen was opened. */
export function useLeaveFor() {
  const { closeByPress } = useCloseScreen();
  return {
    leaveFor(url = '') {
      // A second press would otherwise land on the screen below.
      if (!closeByPress(() => store.dispatch(showLoader()))) return;
      setTimeout(() => {
        store.dispatch(hideLoader());
        void HotelSearchService.routing(url, navigationRef);
      }, LEAVES_MS);
    },
  };
}
