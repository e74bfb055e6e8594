import { CampaignNoteContent } from '@/components/campaign-note-content';
import { Hint } from '@/components/hint';
import { PriceBadge } from '@/components/price-badge';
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
    <Hint
      key={index}
      testID={`${testID}-campaign-note-${index}`}
      backgroundColor="#f0f1f5"
      content={note ? <CampaignNoteContent icon={icon} note={note} /> : undefined}
    >
      <PriceBadge type="stayPay" label={title} icon={icon} isPremium={isPremium} />
    </Hint>
  ));
}
