/*
 * Draws one row for each campaign that CampaignAPI answers with, in the order received, below a
 * header. The header's text comes from the store, where the category menu writes the pressed
 * entry's title before it opens a page.
 */
import { StyleSheet } from 'react-native';

import { Header } from '@/components/bars/header';
import { Screen } from '@/components/screen';
import { CampaignAPI } from '@/core/services/campaign-api';
import { useLoad } from '@/core/services/use-request';
import { selectTitle } from '@/core/store/category';
import { useAppSelector } from '@/core/store/hooks';

import { CategoryCampaignRow } from '../parts/category-campaign-row';

/** Campaigns of the menu entry pressed last, whose title heads the page. */
export function CategoryCampaignScreen() {
  const title = useAppSelector(selectTitle);
  // While `data` is undefined the default gives an empty list, so the header stands alone. With a
  // single campaign that row is both `isFirst` and `isLast`.
  const { data: campaigns = [] } = useLoad(CampaignAPI.getCategoryCampaigns, (answer) => answer);

  return (
    <Screen header={<Header left line text={title} testID="category-campaigns" />} contentStyle={styles.content}>
      {campaigns.map((campaign, index) => (
        <CategoryCampaignRow
          key={index}
          testID={`category-campaign-${index}`}
          campaign={campaign}
          isFirst={index === 0}
          isLast={index === campaigns.length - 1}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 20 } });
