/*
 * Draws a bordered card with a title, an optional second text and an icon at the right, all of it
 * one button.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import type { HomepageInfoCard } from '@/core/records/home';

interface InfoCardProps {
  card: HomepageInfoCard;
  onPress: () => void;
  testID: string;
}

/**
 * The icon's box is drawn even without an icon: its fixed width of 75 keeps the texts equally wide
 * from card to card. An empty subtitle is left out altogether, so the gap of 4 disappears with it
 * and the title is centred alone.
 */
export function InfoCard({ card: { titlePlain, subtitlePlain, icon }, onPress, testID }: InfoCardProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.card}>
      <View style={styles.words}>
        <Text fontFamily="semibold" fontSize={getResponsiveFontSize(14, 18)} numberOfLines={2}>
          {titlePlain}
        </Text>
        {!!subtitlePlain && (
          <Text fontFamily="regular" fontSize={getResponsiveFontSize(12, 16)} numberOfLines={2}>
            {subtitlePlain}
          </Text>
        )}
      </View>
      <View style={styles.box}>{!!icon && <Picture source={icon} contentFit="contain" style={styles.icon} />}</View>
    </Touchable>
  );
}

/**
 * The height follows from the width, at a ratio of 0.88: 40 wide gives about 45.5 high. `contain`
 * fits the whole icon in that frame without cropping.
 */
const iconWidth = getTabletSize(40, 60);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    marginBottom: 24,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: getTabletSize(13, 18),
    backgroundColor: colors.white,
  },
  words: { flex: 1, gap: 4 },
  box: { alignItems: 'flex-end', justifyContent: 'center', width: 75, height: 56 },
  icon: { width: iconWidth, height: iconWidth / 0.88 },
});
