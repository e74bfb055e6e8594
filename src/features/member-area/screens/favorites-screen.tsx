/*
 * Shows a member's favourites under tabs, with removal after a question and the hotels visited
 * last. The outer component supplies the frame and ties the inner one to the member; the inner one
 * holds the chosen tab. That tab goes to useFavourites, which supplies the list, and to useFade,
 * which says which tab the list should show for the moment. The two can differ during a change, so
 * the switcher follows the chosen tab and the content follows the shown one.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { TabSwitcher } from '@/components/bars/tab-switcher';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { useQuestion } from '@/components/dialogs/use-question';
import { LastViewedHotel } from '@/components/hotel/last-viewed-hotel';
import { InnerLoaderAbsolute } from '@/components/inner-loader';
import { PlanHolidayState } from '@/components/lists/plan-holiday-state';
import { useFade } from '@/components/lists/use-fade';
import { Screen } from '@/components/screen';
import { openHotelOutsideResults } from '@/core/navigation/open-hotel-page';
import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import { useVisitedHotels } from '@/core/store/use-visited-hotels';

import { useFavourites } from '../actions/use-favourites';
import { favouritesOf, favouriteTabs, type Favourite, type FavouriteTab } from '../logic/favourites';
import { FavoritesCard } from '../parts/favorites/favorites-card';

export function FavoritesScreen() {
  const { memberId } = useAppSelector(selectUser);
  // The key mounts the list afresh when the member changes, so neither the tab nor the favourites
  // of one member carry over to another.
  return (
    <Screen
      testID="favorites-screen"
      backgroundColor={colors.ground}
      header={<NavigationBar title="Favorilerim" isMarginHorizontalAuto hasBottomBorder />}
      contentStyle={styles.content}
    >
      <Favourites key={memberId} />
    </Screen>
  );
}

/** Route of a favourite's page; tours have none here. */
function pageOf({ type, id, hotelName, isPremium }: Favourite) {
  // Without a page the card gets undefined as its onPress. A hotel needs both an id and a name,
  // since the page is opened with both.
  if (type !== 'hotel' || !id || !hotelName) return undefined;
  return () => openHotelOutsideResults({ id, name: hotelName, isPremium });
}

function Favourites() {
  const visited = useVisitedHotels();
  const [chosenTab, setChosenTab] = useState<FavouriteTab>('all');
  const { favourites, isLoading, remove } = useFavourites(chosenTab);
  // While loading, the fade is told not to be ready.
  const { shown: tab, opacity, isLeaving } = useFade(chosenTab, !isLoading);
  const { ask, questionDialog } = useQuestion();
  const shown = favouritesOf(tab, favourites ?? []);
  // Must stay below the hooks, which have to run in the same order on every render.
  if (isLoading) return <InnerLoaderAbsolute />;

  // Favourites stay undefined when they could not be loaded, and then the text for an empty list
  // is not shown either. The index in the key keeps two entries with the same type and productId
  // apart.
  return (
    <>
      <Column style={styles.sides}>
        <TabSwitcher
          tabs={favouriteTabs}
          activeTab={chosenTab}
          onTabChange={setChosenTab}
          inactiveTabBackgroundColor={colors.ground}
          tabBorderColor={colors.separator}
        />
        <Animated.View style={[styles.list, { opacity }]}>
          {shown.map((favorite, index) => (
            <FavoritesCard
              key={`${favorite.type} ${favorite.productId} ${index}`}
              testID={`favorites-item-${index}`}
              favorite={favorite}
              onPress={pageOf(favorite)}
              onRemove={() => ask('Favorilerden kaldırmak istediğinize emin misiniz?', () => remove(favorite))}
            />
          ))}
          {favourites && shown.length === 0 && (
            <PlanHolidayState
              icon="favorites-heart"
              iconWidth={24}
              iconHeight={24}
              emptyText="Henüz Favoriniz Bulunmamaktadır."
              hasButton={tab !== 'tour'}
            />
          )}
        </Animated.View>
      </Column>
      {tab !== 'tour' && <LastViewedHotel hotels={visited} />}
      {isLeaving && <InnerLoaderAbsolute />}
      {questionDialog}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 0 },
  sides: { paddingHorizontal: 16 },
  list: { gap: 12 },
});
