import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';

import { handleCallPhone, openOutside } from '../actions/outside';
import {
  allDistrictsItem,
  centerItem,
  citiesOf,
  districtsOf,
  mapSearchAddress,
  readOffices,
  visibleOffices,
  type SalesOfficeEntry,
} from '../logic/sales-offices';
import { OfficeFilterDropdowns } from '../parts/office-filter-dropdowns';
import { SalesOfficeCard } from '../parts/sales-office-card';

import { SalesOfficesMap } from './sales-offices-map';

const none: SalesOfficeEntry[] = [];

/** Offices of the agency: its centre offices, or those of a city. */
export function SalesOfficesScreen() {
  const { data, isBusy } = useLoad(
    (signal) => accountAPI.getSalesOffices({}, signal),
    readOffices,
    () => {}, // the failure shows in place of the list
  );
  const [filter, setFilter] = useState({ city: centerItem, district: allDistrictsItem });
  const all = data ?? none;
  const offices = visibleOffices(all, filter);
  const notice = data
    ? 'Seçilen kriterlere uygun satış ofisi bulunamadı.'
    : 'Satış ofisleri yüklenirken bir hata oluştu. Lütfen daha sonra tekrar deneyin.';

  return (
    <Screen
      isWide
      header={<NavigationBar title="Satış Ofislerimiz" isMarginHorizontalAuto />}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.content}
    >
      <SalesOfficesMap offices={offices} />
      <View style={styles.column}>
        <Text look="note" style={styles.words}>
          Size en yakın satış ofisimize şehir, semt / ilçe seçimi yaparak ulaşabilirsiniz.
        </Text>
        <Text look="note" style={styles.words}>
          Satış ofislerimizin adres ve telefon bilgilerine ulaşabilir, dilerseniz satış ofislerimizi harita üzerinden
          inceleyebilirsiniz.
        </Text>
        <OfficeFilterDropdowns
          selectedFilter={filter.city}
          selectedDistrict={filter.district}
          onFilterChange={(city = centerItem) => setFilter({ city, district: allDistrictsItem })}
          onDistrictChange={(district = allDistrictsItem) => setFilter({ ...filter, district })}
          cities={citiesOf(all)}
          districts={districtsOf(all, filter.city)}
        />
        <Card style={styles.list}>
          {isBusy ? (
            <ActivityIndicator size="large" color={colors.action} style={styles.notice} />
          ) : offices.length ? (
            offices.map((office, index) => (
              <SalesOfficeCard
                key={`${office.id}-${index}`}
                testID={`sales-office-${index}`}
                office={office}
                isLast={index === offices.length - 1}
                onMap={(placed) => openOutside(mapSearchAddress(placed))}
                onCall={handleCallPhone}
              />
            ))
          ) : (
            <Text style={styles.notice}>{notice}</Text>
          )}
        </Card>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  column: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingTop: 16, paddingHorizontal: 16 },
  words: { marginBottom: 8, fontStyle: 'italic', lineHeight: 18, textAlign: 'center' },
  list: { marginTop: 8, padding: 0 },
  notice: { padding: 24, textAlign: 'center' },
});
