import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';

import { HeaderBar, type HeaderBarProps } from './header-bar';

interface HeaderProps extends HeaderBarProps {
  icon?: ReactNode;
  bottomIcon?: ReactNode;
  testID?: string;
}

export function Header({ bottomIcon, testID = 'header', ...rest }: HeaderProps) {
  const { isPremium, textColor } = useHotelTheme();
  const color = isPremium ? textColor : undefined;
  const id = `${testID}-back-button`;
  return (
    <HeaderBar
      {...rest}
      backTestID={id}
      closeTestID={id}
      color={color}
      lineColor={color}
      bottomIcon={bottomIcon && <View style={styles.bottomIcon}>{bottomIcon}</View>}
      bottomTextMargin={rest.icon ? 15 : 0}
      bottomTestID={`${testID}-text`}
      rowStyle={[styles.row, rest.left && styles.leftRow]}
    />
  );
}

const styles = StyleSheet.create({
  row: { margin: 12 },
  leftRow: { marginVertical: 16 },
  bottomIcon: { marginRight: 10 },
});
