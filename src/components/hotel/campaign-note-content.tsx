import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { screenWidth } from '@/core/helpers/size';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

interface CampaignNoteContentProps {
  icon?: string;
  note: string;
  /** Fills the width, with a smaller icon. */
  isCompact?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CampaignNoteContent({ icon, note, isCompact = false, containerStyle }: CampaignNoteContentProps) {
  const side = isCompact ? 16 : 18;
  return (
    <View style={[styles.row, !isCompact && styles.bubble, containerStyle]}>
      <FeaturesSvg icon={iconOf(icon)} width={side} height={side} color={colors.accent} />
      <Text look="caption" style={styles.text}>
        {note}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    width: '100%',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.ground,
  },
  bubble: { width: Math.min(360, screenWidth - 16) },
  text: { flex: 1 },
});
