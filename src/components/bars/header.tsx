import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HotelTheme } from '@/components/themes';

import { HeaderBar, type HeaderBarProps } from './header-bar';

interface HeaderProps extends HeaderBarProps {
  icon?: ReactNode;
  bottomIcon?: ReactNode;
  theme?: HotelTheme;
  testID?: string;
}

export function Header({ theme, bottomIcon, testID = 'header', ...rest }: HeaderProps) {
  const id = `${testID}-back-button`;
  return (
    <HeaderBar
      {...rest}
      backTestID={id}
      closeTestID={id}
      color={theme?.textColor}
      lineColor={theme?.textColor}
      bottomIcon={bottomIcon && <View style={styles.bottomIcon}>{bottomIcon}</View>}
      bottomTextMargin={rest.icon ? 15 : 0}
      rowStyle={[styles.row, rest.left && styles.leftRow]}
    />
  );
}

const styles = StyleSheet.create({
  row: { margin: 12 },
  leftRow: { marginVertical: 16 },
  bottomIcon: { marginRight: 10 },
});
