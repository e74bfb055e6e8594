import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KktcInfoCard } from '@/components/hotel/kktc-info-card';
import { FiltSortMap } from '@/components/lists/filt-sort-map';
import type { HotelListData, HotelSearchType } from '@/core/records/hotel-search';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers } from '@/core/store/hotel';

import { EditHotelSearch } from './edit-hotel-search';
import { DynamicPackTabSwitch } from './package-tabs';

interface ListHeaderProps {
  list: HotelListData;
  hasPackages: boolean;
  onSearchType: (searchType: HotelSearchType) => void;
  onSearch: () => void;
}

/** Scrolls with the rows. It is drawn afresh after every search, which folds the summary. */
export function ListHeader({ list, hasPackages, onSearchType, onSearch }: ListHeaderProps) {
  const accommodationDate = useAppSelector(selectHotelAccommodationDate);
  const customers = useAppSelector(selectHotelCustomers);
  const { searchType = 'hotel', data, cyprusAlert } = list;
  // Without an answer there is nothing to do but to search again.
  const [isEditMode, setIsEditMode] = useState(!data);

  return (
    <>
      {hasPackages && <DynamicPackTabSwitch selectSearch={searchType} setSelectSearch={onSearchType} />}
      <EditHotelSearch
        testID="hotel-list-search"
        isEditMode={isEditMode}
        toggleEditMode={() => setIsEditMode(!isEditMode)}
        onSearch={onSearch}
        accommodationDate={accommodationDate}
        customers={customers}
        searchForDynamicPack={searchType === 'package'}
      />
      <View style={styles.toolbar}>
        <FiltSortMap testID="hotel-list" />
      </View>
      {hasPackages && !!data?.length && cyprusAlert && <KktcInfoCard alert={cyprusAlert} />}
    </>
  );
}

const styles = StyleSheet.create({ toolbar: { paddingVertical: 16 } });
