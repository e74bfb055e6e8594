import { StyleSheet, View, type ViewProps } from 'react-native';

/** Column of a page's cards, no wider than reads well. */
export function Column({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.column, style]} />;
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 640 } });
