import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { HotelLook } from '@/components/hotel-look';
import { Touchable } from '@/components/touchable';
import type { HotelListItem, HotelSearchType } from '@/core/records/hotel-search';

import { cardWords } from '../../logic/price-block';

import { CardCampaigns } from './card-campaigns';
import { CardHeading } from './card-heading';
import { CardLabels } from './card-labels';
import { CardOffer } from './card-offer';
import { Divider } from './divider';
import { Events } from './events';
import { HighlightStrip } from './highlight-strip';
import { HotelCardImageSwiper } from './hotel-card-image-swiper';
import { HotelFeatures } from './hotel-features';
import { PackageNote } from './package-note';

export interface HotelCardProps {
  data: HotelListItem;
  searchType?: HotelSearchType;
  /** Limit of club points per booking. */
  maximumPoints?: number;
  onPress: () => void;
  /** Pressed when the hotel can't be booked for these dates. */
  onCallBack: () => void;
  testID: string;
}

export function HotelListCard(props: HotelCardProps) {
  const { data, searchType, maximumPoints, onPress, onCallBack, testID } = props;
  const { mealTypeDesc = 'All Inclusive', higlightedStyle } = data;
  return (
    <HotelLook isPremium={false}>
      <View style={[styles.card, higlightedStyle && styles.highlighted]}>
        {higlightedStyle && <HighlightStrip style={higlightedStyle} />}
        <Touchable
          testID={testID}
          accessibilityRole="link"
          accessibilityHint={cardWords(data, searchType)}
          dim={0.9}
          onPress={onPress}
          style={{ backgroundColor: higlightedStyle?.backgroundColor }}
        >
          <HotelCardImageSwiper hotel={data} onPress={onPress} testID={testID} />
          <View style={styles.details}>
            <CardHeading hotel={data} testID={testID} />
            <View style={styles.features}>
              {!!mealTypeDesc && <MealTypeBadge mealType={mealTypeDesc} testID={`${testID}-meal-badge-0`} />}
              <HotelFeatures hotel={data} testID={testID} />
            </View>
            {searchType === 'package' && <PackageNote testID={testID} />}
            <CardLabels hotel={data} testID={testID} />
            <Events hotel={data} testID={testID} />
          </View>
          <Divider />
          <CardOffer
            hotel={data}
            searchType={searchType}
            maximumPoints={maximumPoints}
            onCallBack={onCallBack}
            testID={testID}
          />
          <CardCampaigns campaigns={data.bankCampaign} />
        </Touchable>
      </View>
    </HotelLook>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 20,
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  highlighted: { borderRadius: 0 },
  details: { gap: 10, padding: 16 },
  features: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
});
