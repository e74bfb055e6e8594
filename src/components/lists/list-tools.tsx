import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { responsive } from '@/components/size-classes';
import { fonts, Text } from '@/components/text';
import type { HotelTheme } from '@/components/themes';
import { Touchable } from '@/components/touchable';
import { Drawing, type DrawingName } from '@/icons/drawing';

interface ListTool {
  /** Part of the button's test identifier. */
  name: string;
  icon: DrawingName;
  label: string;
  onPress: () => void;
  /** Marks the tool as in use with a dot. */
  isMarked?: boolean;
}

/** Buttons side by side over a result list. */
export function ListTools({ tools, testID }: { tools: ListTool[]; testID: string }) {
  const theme = useHotelTheme();
  const styles = createFilterSortMapStyle(theme);
  return (
    <View style={styles.row}>
      {tools.map(({ name, icon, label, onPress, isMarked = false }) => (
        <Touchable key={name} testID={`${testID}-${name}-button`} onPress={onPress} style={styles.button}>
          <Drawing name={icon} width={16} height={16} color={theme.textColor} />
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          {isMarked && <View testID={`${testID}-${name}-dot`} style={styles.dot} />}
        </Touchable>
      ))}
    </View>
  );
}

const dotColors = { active: 'rgb(250, 202, 0)' };

export function createFilterSortMapStyle({ backgroundColor, textColor, filterBorder }: HotelTheme) {
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: 10, backgroundColor },
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 40,
      paddingHorizontal: 4,
      borderWidth: 0.5,
      borderColor: filterBorder,
      borderRadius: 6,
      backgroundColor,
    },
    label: {
      flexShrink: 1,
      marginLeft: 8,
      color: textColor,
      fontFamily: fonts.semibold,
      fontSize: responsive.when.small(10, 12),
      opacity: 0.7,
    },
    dot: {
      position: 'absolute',
      top: 9,
      left: 23,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: dotColors.active,
    },
  });
}
