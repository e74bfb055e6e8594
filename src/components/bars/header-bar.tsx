import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { cutTitle } from '@/core/helpers/text';
import { Drawing } from '@/icons/drawing';

import { ModalSelectionHeader } from './modal-selection-header';

export interface HeaderBarProps {
  /** A back arrow at the left instead of a close mark at the right. */
  left?: boolean;
  closeRight?: boolean;
  text?: string;
  line?: boolean;
  bottomText?: string;
  /** The route that a press opens; without one it goes back. */
  screen?: string;
}

interface LookProps {
  icon?: ReactNode;
  bottomIcon?: ReactNode;
  bottomTextMargin?: number;
  bottomTestID?: string;
  rowStyle: StyleProp<ViewStyle>;
  titleSize?: number;
  color?: string;
  lineColor?: string;
  backTestID: string;
  closeTestID: string;
  closeLabel?: string;
}

const barColors = { title: 'rgb(43, 63, 88)', line: 'rgb(111, 126, 143)' };

/** The bar under `Header` and `ModalHeader`. */
export function HeaderBar({
  left = false,
  closeRight = false,
  text = '',
  line = false,
  bottomText = '',
  screen,
  icon,
  bottomIcon,
  bottomTextMargin = 0,
  bottomTestID,
  rowStyle,
  titleSize = 16,
  color,
  lineColor = barColors.line,
  backTestID,
  closeTestID,
  closeLabel = 'Kapat',
}: HeaderBarProps & LookProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { closeByPress } = useCloseScreen();
  const press = () => (screen ? navigation.navigate(screen) : closeByPress());

  return (
    <View>
      <View style={[styles.row, closeRight && styles.atEnd, rowStyle]}>
        {left && (
          <Touchable testID={backTestID} accessibilityLabel="Geri" hitSlop={20} onPress={press} style={styles.arrow}>
            <Drawing name="arrow-left" width={20} height={20} color={color} />
          </Touchable>
        )}
        {icon}
        {text !== '' && (
          <Text
            role="heading"
            numberOfLines={1}
            fontFamily="semibold"
            fontSize={titleSize}
            color={color ?? barColors.title}
            style={[styles.title, !left && styles.besideClose]}
          >
            {cutTitle(text, 34)}
          </Text>
        )}
        {!left && (
          <Touchable
            testID={closeTestID}
            accessibilityLabel={closeLabel}
            accessibilityHint={closeLabel === closeTestID ? 'Kapat' : undefined}
            hitSlop={20}
            onPress={press}
            style={!closeRight && styles.close}
          >
            <Drawing name="close" width={24} height={24} color={color} />
          </Touchable>
        )}
      </View>
      {line && <View style={[styles.line, { backgroundColor: lineColor }]} />}
      {bottomText !== '' && (
        <ModalSelectionHeader testID={bottomTestID} icon={bottomIcon} title={bottomText} gap={bottomTextMargin} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  atEnd: { justifyContent: 'flex-end' },
  arrow: { marginRight: 12 },
  title: { flexShrink: 1 },
  besideClose: { width: 265 },
  close: { marginLeft: 'auto' },
  line: { height: 1 },
});
