import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelListItem } from '@/core/records/hotel-search';
import { FeaturesSvg } from '@/icons/features-svg';

import { isCampaignRow, isImageBannerRow, type CampaignRow, type ResultRow as Row } from '../../logic/result-rows';
import { HotelListCard, type HotelCardProps } from '../card/hotel-list-card';
import { PremiumHotelCard } from '../card/premium-hotel-card';

import { CampaignBanner } from './campaign-banner';
import { HotelListImageBanner } from './hotel-list-image-banner';

interface ResultRowProps extends Pick<HotelCardProps, 'searchType' | 'maximumPoints'> {
  row: Row;
  /** Index in the list, banners included. */
  position: number;
  hasPackages: boolean;
  onHotel: (hotel: HotelListItem) => void;
  onCallBack: (hotel: HotelListItem) => void;
  onCampaign: (campaign: CampaignRow) => void;
  onBanner: (address: string) => void;
  onPackages: () => void;
}

export function ResultRow(props: ResultRowProps) {
  const { row, position, hasPackages, onHotel, onCallBack, onCampaign, onBanner, onPackages, ...card } = props;
  if (isCampaignRow(row)) return <CampaignBanner data={row} position={position} onPressDetails={onCampaign} />;
  if (isImageBannerRow(row)) return <HotelListImageBanner data={row} position={position} onPress={onBanner} />;

  const Card = row.isPremium ? PremiumHotelCard : HotelListCard;
  return (
    <>
      <View>
        <Card
          {...card}
          data={row}
          onPress={() => onHotel(row)}
          onCallBack={() => onCallBack(row)}
          testID={`hotel-card-${position}`}
        />
        {hasPackages && (
          <View style={styles.ribbon}>
            <Text fontSize={11} color={colors.white}>
              Kazandıran Paket
            </Text>
          </View>
        )}
      </View>
      {hasPackages && position === 0 && card.searchType !== 'package' && <PackagePromotion onPress={onPackages} />}
    </>
  );
}

function PackagePromotion({ onPress }: { onPress: () => void }) {
  const { backgroundColor, textColor } = useHotelTheme();
  return (
    <View style={styles.promotion}>
      <FeaturesSvg icon="fly-room" width={40} height={25} />
      <Text look="caption" style={styles.promotionText}>
        Seyahatinizi daha avantajlı planlamak için &quot;Uçak+Oda+Transfer&quot; paketlerimize göz atın!
      </Text>
      <Touchable testID="hotel-list-package-button" onPress={onPress} style={[styles.button, { backgroundColor }]}>
        <Text look="label" color={textColor}>
          Güncelle
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    top: 45,
    left: 0,
    paddingVertical: 4,
    paddingLeft: 10,
    paddingRight: 14,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.notice,
    pointerEvents: 'none',
  },
  promotion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 20,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.tint,
  },
  promotionText: { flex: 1 },
  button: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: 20 },
});
