/*
 * Draws the row that opens the choice of an airport. Without a name the title stands alone at size
 * 14 in medium weight; with one it shrinks to a size 12 caption above the name. An empty name
 * counts as none, and the choosing itself is left to `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Drawing, type DrawingName } from '@/icons/drawing';

import { OptionRow } from './option-row';

interface AirportFieldProps {
  title: string;
  icon: DrawingName;
  /** Name of the chosen airport. */
  name?: string;
  onPress: () => void;
  testID: string;
}

export function AirportField({ title, icon, name, onPress, testID }: AirportFieldProps) {
  return (
    <OptionRow testID={testID} onPress={onPress}>
      <Drawing name={icon} width={22} height={22} />
      <View style={styles.texts}>
        <Text fontFamily={name ? 'regular' : 'medium'} fontSize={name ? 12 : 14}>
          {title}
        </Text>
        {!!name && <Text>{name}</Text>}
      </View>
      <Drawing name="chevron-down" width={14} color={colors.hint} />
    </OptionRow>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
