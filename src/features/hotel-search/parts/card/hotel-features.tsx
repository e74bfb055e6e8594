import { FreeChildText } from '@/components/hotel/free-child-text';
import { IconLabel } from '@/components/hotel/icon-label';
import { useHotelTheme } from '@/components/hotel-look';
import type { HotelListItem } from '@/core/records/hotel-search';
import { iconOf } from '@/icons/features-svg';

import { featureNotes } from '../../logic/card-notes';

interface HotelFeaturesProps {
  hotel: HotelListItem;
  testID: string;
}

/** To be placed in a row that wraps. */
export function HotelFeatures({ hotel, testID }: HotelFeaturesProps) {
  const { accentColor } = useHotelTheme();
  return (
    <>
      {!!hotel.freeChildText && (
        <FreeChildText
          testID={`${testID}-free-child`}
          freeChildText={hotel.freeChildText}
          freeChildInfo={hotel.freeChildInfo}
        />
      )}
      {featureNotes(hotel.notes).map(({ title = '', note }, index) => (
        <IconLabel
          key={index}
          testID={`${testID}-feature-${index}`}
          icon={iconOf(title)}
          text={title}
          color={accentColor}
          explanation={note}
        />
      ))}
    </>
  );
}
