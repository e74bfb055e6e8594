import { StyleSheet } from 'react-native';

import { ModalHeader } from '@/components/bars/modal-header';
import { Screen } from '@/components/screen';
import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';

import { useWinterHotels } from '../actions/use-winter-hotels';
import { winterHotels } from '../logic/winter';
import { SnowDepths } from '../parts/snow-depths';
import { WinterBanner } from '../parts/winter-banner';
import { WinterHotelSlide } from '../parts/winter-hotel-slide';

/** Ski centres and the hotels beside them. */
export function WinterHotels() {
  const guide = useWinterHotels() ?? {};
  const banner = guide.bannerData?.[0];
  const centres = guide.metricData?.mgmData;
  const hotels = winterHotels(guide);
  return (
    <Screen isWide header={<ModalHeader left text="Kış Otelleri Rehberi" />} contentStyle={styles.content}>
      {banner && <WinterBanner banner={banner} height={400} />}
      {centres && <SnowDepths centres={Object.values(centres)} />}
      {hotels.length > 0 && (
        <WinterHotelSlide
          title={guide.slideData?.title}
          hotels={hotels}
          onPress={(url = '') => void HotelSearchService.routing(url, navigationRef)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { gap: 20 } });
