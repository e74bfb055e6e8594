import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { HeaderBar, type HeaderBarProps } from './header-bar';

/** As `Header`, in one fixed look; its icon stands in the band below. */
export function ModalHeader({ icon, ...rest }: HeaderBarProps & { icon?: ReactNode }) {
  return (
    <HeaderBar
      {...rest}
      backTestID="modal-header-back-button"
      closeTestID="modal-header-close-button"
      closeLabel="modal-header-close-button"
      titleSize={rest.left ? 16 : 20}
      bottomIcon={icon}
      bottomTextMargin={icon ? 10 : 0}
      rowStyle={[styles.row, rest.left && styles.leftRow]}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: 20, marginVertical: 18 },
  leftRow: { marginVertical: 30 },
});
