import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HotelLook } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveHeight } from '@/core/helpers/size';
import { FeaturesSvg } from '@/icons/features-svg';

import { cardWords } from '../../logic/price-block';

import { CardCampaigns } from './card-campaigns';
import { CardHeading } from './card-heading';
import { CardLabels } from './card-labels';
import { CardOffer } from './card-offer';
import { Divider } from './divider';
import { HotelCardImageSwiper } from './hotel-card-image-swiper';
import { HotelFeatures } from './hotel-features';
import type { HotelCardProps } from './hotel-list-card';

// eslint-disable-next-line no-restricted-syntax -- nothing else has this night sky
const nightSky = ['rgb(6, 86, 147)', 'rgb(4, 57, 98)', 'rgb(2, 29, 49)'] as const;

export function PremiumHotelCard({ data, searchType, onPress, onCallBack, testID }: HotelCardProps) {
  const { mealTypeDesc = 'All Inclusive', roomTypeName } = data;
  const piece = { hotel: data, testID };
  return (
    <HotelLook isPremium>
      <Touchable
        testID={testID}
        accessibilityRole="link"
        accessibilityHint={cardWords(data, searchType)}
        dim={0.9}
        onPress={onPress}
        style={styles.card}
      >
        <LinearGradient colors={nightSky} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }}>
          <View style={styles.mark}>
            <FeaturesSvg icon="premium" color={colors.white} />
          </View>
          <HotelCardImageSwiper {...piece} onPress={onPress} />
          <View style={styles.details}>
            <CardHeading {...piece} />
            <View style={styles.row}>
              {[mealTypeDesc, roomTypeName].filter(Boolean).map((text, index) => (
                <Text key={index} fontFamily="semibold" fontSize={10} color={nightSky[1]} style={styles.chip}>
                  {text}
                </Text>
              ))}
            </View>
            <View style={styles.row}>
              <HotelFeatures {...piece} />
            </View>
            <CardLabels {...piece} />
          </View>
          <Divider />
          <CardOffer {...piece} onCallBack={onCallBack} />
          <CardCampaigns campaigns={data.bankCampaign} />
        </LinearGradient>
      </Touchable>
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
  },
  mark: { alignItems: 'center', justifyContent: 'center', height: getResponsiveHeight(35, 45) },
  details: { gap: 10, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  chip: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
