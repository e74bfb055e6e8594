import { View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { FeaturesSvg } from '@/icons/features-svg';

import { isCampaignRow, isImageBannerRow, type CampaignRow, type ResultRow as Row } from '../../logic/result-rows';
import { HotelListCard } from '../card/hotel-list-card';
import { PremiumHotelCard } from '../card/premium-hotel-card';

import { CampaignBanner } from './campaign-banner';
import { HotelListImageBanner } from './hotel-list-image-banner';
import type { HotelListStyle } from './hotel-list-style';

interface ResultRowProps {
  row: Row;
  /** Its place in the list, banners counted. */
  position: number;
  /** The hotel's place on the page, banners not counted. */
  hotelIndex: number;
  searchType: HotelSearchType;
  hasPackages: boolean;
  isFocused: boolean;
  onCampaign: (campaign: CampaignRow) => void;
  onPackages: () => void;
  styles: HotelListStyle;
}

export function ResultRow({
  row,
  position,
  hotelIndex,
  searchType,
  hasPackages,
  isFocused,
  onCampaign,
  onPackages,
  styles,
}: ResultRowProps) {
  if (isCampaignRow(row)) return <CampaignBanner data={row} position={position} onPressDetails={onCampaign} />;
  // The key keeps a banner from taking over the running look-up of the one whose place it gets.
  if (isImageBannerRow(row))
    return <HotelListImageBanner key={row.routeId ?? position} data={row} position={position} />;

  const card = { data: row, hotelIndex, isFocused, testID: `hotel-card-${position}` };
  return (
    <>
      <View>
        {row.isPremium ? <PremiumHotelCard {...card} /> : <HotelListCard {...card} searchType={searchType} />}
        {hasPackages && (
          <View style={styles.ribbon}>
            <Text fontSize={11} color={colors.white}>
              Kazandıran Paket
            </Text>
          </View>
        )}
      </View>
      {hasPackages && position === 0 && searchType !== 'package' && (
        <PackagePromotion onPress={onPackages} styles={styles} />
      )}
    </>
  );
}

function PackagePromotion({ onPress, styles }: { onPress: () => void; styles: HotelListStyle }) {
  return (
    <View style={styles.packageBox}>
      <FeaturesSvg icon="fly-room" width={40} height={25} />
      <Text fontSize={12} style={styles.packageText}>
        Seyahatinizi daha avantajlı planlamak için &quot;Uçak+Oda+Transfer&quot; paketlerimize göz atın!
      </Text>
      <Touchable testID="hotel-list-package-button" onPress={onPress} style={styles.packageButton}>
        <Text fontFamily="semibold" fontSize={12} style={styles.packageButtonText}>
          Güncelle
        </Text>
      </Touchable>
    </View>
  );
}
