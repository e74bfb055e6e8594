/*
 * Draws the city and district pickers above a list of sales offices. The owner holds both choices
 * and supplies the names; this part only turns names into items and reports changes.
 */
import { PickerInput } from '@/components/pickers/picker-input';
import type { PickerItem } from '@/core/records/picker-item';

import { itemsOf } from '../logic/form-types';
import { allDistrictsItem, centerItem } from '../logic/sales-offices';

interface OfficeFilterDropdownsProps {
  selectedFilter: PickerItem;
  selectedDistrict: PickerItem;
  /** Called without an item when the choice was emptied. */
  onFilterChange: (item?: PickerItem) => void;
  onDistrictChange: (item?: PickerItem) => void;
  cities: string[];
  districts: string[];
}

/**
 * An item with an empty value stands for an emptied choice and is reported as undefined.
 */
const chosen = (item: PickerItem) => (item.value ? item : undefined);

export function OfficeFilterDropdowns({
  selectedFilter,
  selectedDistrict,
  onFilterChange,
  onDistrictChange,
  cities,
  districts,
}: OfficeFilterDropdownsProps) {
  // Each list begins with a fixed item whose value is a code, not a name, and the office filters
  // compare against that code.
  return (
    <>
      <PickerInput
        testID="filter-picker"
        title="Şehir"
        placeholder="Şehir"
        items={[centerItem, ...itemsOf(...cities)]}
        selectedItem={selectedFilter}
        onItemChange={(item) => onFilterChange(chosen(item))}
        AngleMargin={20}
      />
      <PickerInput
        testID="district-picker"
        title="İlçe"
        placeholder="İlçe"
        items={[allDistrictsItem, ...itemsOf(...districts)]}
        selectedItem={selectedDistrict}
        onItemChange={(item) => onDistrictChange(chosen(item))}
        AngleMargin={20}
      />
    </>
  );
}
