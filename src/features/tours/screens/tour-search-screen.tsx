import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from '@/components/bars/header';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { MenuRow } from '@/components/lists/menu-row';
import { SearchPage } from '@/components/lists/search-page';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { TourSearchTerm } from '@/core/records/tour';
import { TourAPI } from '@/core/services/tour-api';
import { useTypedSearch } from '@/core/services/use-typed-search';
import { store } from '@/core/store';
import { selectTourMenu } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { setTourSearchTerm, setTourSearchTermTemp } from '@/core/store/tour';
import { Drawing } from '@/icons/drawing';
import { showDialog } from '@/platform/dialog';

/** Search for a tour or a category. Opened from the result list, the choice waits for the next search. */
export function TourSearchScreen({ route }: ScreenProps<HotelModalRoutes, 'TourSearch'>) {
  const fromList = route.params?.fromList ?? false;
  const { closeByPress } = useCloseScreen();
  const menu = useAppSelector(selectTourMenu) ?? [];
  const [hasFailed, setHasFailed] = useState(false);
  const { typed, marked, type, isSearchable, found, isBusy } = useTypedSearch({
    search: TourAPI.tourSearchTerm,
    onFailure() {
      setHasFailed(true);
      showDialog('Hata', 'Arama işlemi sırasında bir hata oluştu.');
    },
  });

  function choose({ id, caption, label, subLabel, parent, type: kind, params, url }: TourSearchTerm) {
    const term = { id, caption, label, subLabel, parent, type: kind, params, url };
    closeByPress(() => store.dispatch(fromList ? setTourSearchTermTemp(term) : setTourSearchTerm(term)));
  }

  return (
    <SearchPage
      bar={<Header />}
      field={{
        testID: 'tour-search-input',
        autoFocus: true,
        placeholder: 'Tur Adı veya Bölge Girin',
        icon: <Drawing name="PinIcon" width={18} height={18} />,
        value: typed,
        onChangeText(text) {
          setHasFailed(false);
          type(text);
        },
      }}
      isBusy={isBusy}
    >
      {!isSearchable &&
        menu.map(({ url = '', title = '', image }, index) => (
          <MenuRow
            key={index}
            testID={`tour-category-button-${index}`}
            title={title}
            image={image}
            onPress={() =>
              navigate('HotelModal', { screen: 'TourCategories', params: { url, title, fromSearch: true, fromList } })
            }
          />
        ))}
      {isSearchable &&
        found?.map((match, index) => (
          <HighlightedListItem
            key={index}
            testID={`tour-search-item-${index}`}
            name={match.label}
            categoryLabel={match.parent}
            searchText={marked}
            onPress={() => choose(match)}
          />
        ))}
      {isSearchable && (hasFailed || found?.length === 0) && (
        <Text style={styles.nothing}>Arama kriterlerinize uygun tur bulunamadı.</Text>
      )}
    </SearchPage>
  );
}

const styles = StyleSheet.create({ nothing: { marginTop: 24, textAlign: 'center' } });
