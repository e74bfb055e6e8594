import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/bars/header';
import { InnerLoader } from '@/components/inner-loader';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { useAnalytics } from '@/core/analytics/use-analytics';
import { getTextFromUrl } from '@/core/helpers/text';
import { navigate, navigationRef } from '@/core/navigation/reference';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { TourCategoryTile } from '@/core/records/tour';
import { TourAPI } from '@/core/services/tour-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { hideLoader, showLoader } from '@/core/store/loader';
import { removeTourListData, setTourSearchTerm, setTourSearchTermTemp } from '@/core/store/tour';
import { showDialog } from '@/platform/dialog';

import { categoryTiles } from '../logic/category-tiles';
import { TourCard } from '../parts/tour-card';

type Props = ScreenProps<HotelModalRoutes, 'TourCategories'>;

/** The key mounts a new page when a link replaces this one. */
export function TourCategoriesScreen({ route }: Props) {
  return <CategoryPage key={route.params.url} {...route.params} />;
}

/** Time for the screens to close before the list opens. */
const LEAVES_MS = 500;

function CategoryPage({ url, title, fromSearch = false, fromList = false }: Props['route']['params']) {
  const { logSelectPromotion } = useAnalytics();
  const { closeByPress, close } = useCloseScreen();
  const { data: tiles = [], isBusy } = useLoad(
    (signal) => TourAPI.getTourCategories({ url }, signal),
    (page) => {
      const found = categoryTiles(page);
      if (!found.length) {
        showDialog('Bilgi', 'Tur kategori bilgileri alınamadı. Lütfen tekrar deneyin.');
        close();
      }
      return found;
    },
    () => showDialog('Hata', 'Tur kategorileri yüklenirken bir hata oluştu.'),
  );

  function report({ caption, id, image }: TourCategoryTile, index: number) {
    const location = title.replaceAll(' ', '_');
    void logSelectPromotion({
      promotion_name: caption,
      promotion_id: id,
      creative_name: getTextFromUrl(image),
      creative_slot: `${location}_${index + 1}`,
      location_id: location,
    });
  }

  function choose(tile: TourCategoryTile, index: number) {
    const isClosed = closeByPress(() => {
      report(tile, index);
      if (fromList) return store.dispatch(setTourSearchTermTemp(tile));
      store.dispatch(setTourSearchTerm(tile));
      // Makes a list that is still open search again.
      store.dispatch(removeTourListData());
      // The overlay blocks presses: the list would open over whatever they lead to.
      store.dispatch(showLoader());
    });
    if (!isClosed) return;
    if (fromSearch) navigationRef.goBack();
    // The list that opened this screen lies below.
    if (fromList) return;
    setTimeout(() => {
      store.dispatch(hideLoader());
      navigate('HotelStack', { screen: 'TourList' });
    }, LEAVES_MS);
  }

  return (
    <Screen isWide header={<Header left text={title} testID="tour-categories-header" />} contentStyle={styles.content}>
      {isBusy && <InnerLoader />}
      <View style={styles.tiles}>
        {tiles.map((tile, index) => (
          <TourCard
            key={tile.id}
            item={tile}
            onPress={() => choose(tile, index)}
            testID={`tour-category-tile-${index}`}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
});
