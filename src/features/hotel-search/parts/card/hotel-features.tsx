import { colors } from '@/components/colors';
import { FreeChildText } from '@/components/hotel/free-child-text';
import { IconLabel } from '@/components/hotel/icon-label';
import type { HotelListItem } from '@/core/records/hotel-search';

import { featureNotes } from '../../logic/card-notes';

interface HotelFeaturesProps {
  hotel: HotelListItem;
  isPremium?: boolean;
  testID: string;
}

/** Labels for a row that wraps. */
export function HotelFeatures({ hotel, isPremium, testID }: HotelFeaturesProps) {
  const color = isPremium ? colors.white : colors.blue;
  return (
    <>
      {!!hotel.freeChildText && (
        <FreeChildText
          testID={`${testID}-free-child`}
          freeChildText={hotel.freeChildText}
          freeChildInfo={hotel.freeChildInfo}
          isPremium={isPremium}
          color={color}
        />
      )}
      {featureNotes(hotel.notes).map(({ title = '', note }, index) => (
        <IconLabel
          key={index}
          testID={`${testID}-feature-${index}`}
          icon={title}
          text={title}
          color={color}
          explanation={note}
        />
      ))}
    </>
  );
}
