import { navigationRef } from '@/core/navigation/reference';
import { links } from '@/platform/links';

import { listBehind } from '../logic/campaigns';

/**
 * Opens a campaign's button. A list opens over fresh tabs: the way back from it no longer leads through the campaigns.
 */
export function openCampaignButton(address: string) {
  const list = listBehind(address);
  if (list === undefined) return void links.openAddress(address).catch(() => {});
  if (!navigationRef.isReady()) return;
  navigationRef.reset({
    index: 1,
    routes: [{ name: 'TabNavigator' }, { name: 'HotelStack', params: { screen: list } }],
  });
}
