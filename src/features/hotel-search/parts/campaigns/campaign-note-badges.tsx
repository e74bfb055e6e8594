import { CampaignNoteContent } from '@/components/hotel/campaign-note-content';
import { PriceBadge } from '@/components/hotel/price-badge';
import type { HotelNote } from '@/core/records/hotel-search';

import { campaignNotes } from '../../logic/card-notes';

interface CampaignNoteBadgesProps {
  notes?: readonly HotelNote[] | null;
  isPremium?: boolean;
  testID: string;
}

/** What the hotel gives away, one badge each. */
export function CampaignNoteBadges({ notes, isPremium, testID }: CampaignNoteBadgesProps) {
  return campaignNotes(notes).map(({ title, note, icon }, index) => (
    <PriceBadge
      key={index}
      testID={`${testID}-campaign-note-${index}`}
      type="stayPay"
      label={title}
      icon={icon}
      isPremium={isPremium}
      explanation={note ? <CampaignNoteContent icon={icon} note={note} /> : undefined}
      backgroundColor="#f0f1f5"
    />
  ));
}
