import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KktcInfoCard } from '@/components/hotel/kktc-info-card';
import { FiltSortMap } from '@/components/lists/filt-sort-map';
import type { HotelListData, HotelSearchType } from '@/core/records/hotel-search';

import type { SearchCriteria } from '../../actions/use-search-criteria';

import { EditHotelSearch } from './edit-hotel-search';
import { DynamicPackTabSwitch } from './package-tabs';

interface ListHeaderProps {
  list: HotelListData;
  criteria: SearchCriteria;
  hasPackages: boolean;
  onSearchType: (searchType: HotelSearchType) => void;
  onDestination: () => void;
  onSearch: () => void;
}

/** Scrolls with the rows. Every search mounts it anew, which collapses the summary. */
export function ListHeader({ list, criteria, hasPackages, onSearchType, ...presses }: ListHeaderProps) {
  const { searchType = 'hotel', data, cyprusAlert } = list;
  // After a failed search the form is open.
  const [isEditMode, setIsEditMode] = useState(!data);

  return (
    <>
      {hasPackages && <DynamicPackTabSwitch selectSearch={searchType} setSelectSearch={onSearchType} />}
      <EditHotelSearch
        testID="hotel-list-search"
        isEditMode={isEditMode}
        toggleEditMode={() => setIsEditMode(!isEditMode)}
        {...presses}
        onSearch={() => {
          // Also for a single hotel, whose page leaves the list as it is.
          setIsEditMode(!data);
          presses.onSearch();
        }}
        criteria={criteria}
        searchForDynamicPack={searchType === 'package'}
      />
      <View style={styles.toolbar}>
        <FiltSortMap list={list} testID="hotel-list" />
      </View>
      {hasPackages && !!data?.length && cyprusAlert && <KktcInfoCard alert={cyprusAlert} />}
    </>
  );
}

const styles = StyleSheet.create({ toolbar: { paddingVertical: 16 } });
