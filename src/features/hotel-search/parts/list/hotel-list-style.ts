import { StyleSheet } from 'react-native';

import type { HotelTheme } from '@/components/themes';

export function createHotelListStyle({ backgroundColor, textColor, emptyTextColor }: HotelTheme) {
  return StyleSheet.create({
    page: { flex: 1, backgroundColor },
    rows: { paddingHorizontal: 16 },
    toolbar: { paddingVertical: 16, backgroundColor },
    ribbon: {
      position: 'absolute',
      top: 45,
      left: 0,
      paddingVertical: 4,
      paddingLeft: 10,
      paddingRight: 14,
      borderTopRightRadius: 12,
      borderBottomRightRadius: 12,
      backgroundColor: 'rgb(2,66,147)',
      pointerEvents: 'none',
    },
    packageBox: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginBottom: 20,
      padding: 12,
      borderRadius: 8,
      backgroundColor: 'rgb(237,244,253)',
    },
    packageText: { flex: 1 },
    packageButton: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: 20, backgroundColor },
    packageButtonText: { color: textColor },
    emptyPackages: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: 16,
      borderRadius: 8,
      backgroundColor: 'rgb(237,244,253)',
    },
    emptyPackagesText: { width: '80%' },
    empty: { alignItems: 'center', gap: 16, marginTop: 44 },
    emptyText: { color: emptyTextColor, textAlign: 'center' },
  });
}

export type HotelListStyle = ReturnType<typeof createHotelListStyle>;
