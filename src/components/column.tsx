import { StyleSheet, View, type ViewProps } from 'react-native';

/** No wider than reads well, in the middle of a wide screen. */
export const columnStyle = { alignSelf: 'center', width: '100%', maxWidth: 640 } as const;

/** Column of a page's cards. */
export function Column({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.column, style]} />;
}

const styles = StyleSheet.create({ column: { ...columnStyle, gap: 16 } });
