import { colors } from '@/components/colors';
import { CampaignNoteContent } from '@/components/hotel/campaign-note-content';
import { PriceBadge } from '@/components/hotel/price-badge';
import type { HotelNote } from '@/core/records/hotel-search';
import { iconOf } from '@/icons/features-svg';

import { campaignNotes } from '../../logic/card-notes';

interface CampaignNoteBadgesProps {
  notes?: readonly HotelNote[] | null;
  testID: string;
}

/** One badge for each gift of the hotel. */
export function CampaignNoteBadges({ notes, testID }: CampaignNoteBadgesProps) {
  return campaignNotes(notes).map(({ title, note, icon }, index) => (
    <PriceBadge
      key={index}
      testID={`${testID}-campaign-note-${index}`}
      type="stayPay"
      label={title}
      icon={icon && iconOf(icon)}
      explanation={note ? <CampaignNoteContent icon={icon} note={note} /> : undefined}
      backgroundColor={colors.ground}
    />
  ));
}
