import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { campaignColors } from '@/components/hotel/campaign-colors';
import { campaignLines } from '@/components/hotel/campaign-words';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

import type { CampaignRow } from '../../logic/result-rows';

interface CampaignBannerProps {
  data: CampaignRow;
  position: number;
  onPressDetails: (campaign: CampaignRow) => void;
}

export function CampaignBanner({ data, position, onPressDetails }: CampaignBannerProps) {
  const testID = `hotel-list-campaign-${data.id ?? position}`;
  const color = data.contentColor || colors.white;
  const lines = campaignLines(data.contentParsed);
  return (
    <LinearGradient
      testID={testID}
      colors={campaignColors(data)}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={styles.card}
    >
      <View style={styles.logoColumn}>
        {!!data.image && (
          <Picture source={data.image} contentFit="contain" contentPosition="left" style={styles.logo} />
        )}
      </View>
      <View style={styles.words}>
        {lines.length ? (
          lines.map(({ text, style }, index) => (
            <Text
              key={index}
              fontFamily={style?.bold ? 'bold' : 'regular'}
              fontSize={style?.bold ? 12 : 10}
              color={color}
              style={styles.part}
            >
              {text}
            </Text>
          ))
        ) : (
          <Text look="caption" color={color} style={styles.part}>
            {data.contentPlain}
          </Text>
        )}
        <Touchable testID={`${testID}-details`} hitSlop={12} onPress={() => onPressDetails(data)} style={styles.link}>
          <Text fontFamily="semibold" fontSize={10} color={color}>
            Detayları Gör
          </Text>
        </Touchable>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 100,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    boxShadow: `0 1px 4px ${colors.shadow}`,
  },
  logoColumn: { width: 80 },
  logo: { width: 70, height: 20 },
  words: { flex: 1, alignItems: 'flex-start' },
  part: { marginBottom: 8 },
  link: { borderBottomWidth: 1, borderBottomColor: colors.white },
});
