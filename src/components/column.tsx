import { StyleSheet, View, type ViewProps } from 'react-native';

/** The cards of a page, one below the other and no wider than reads well. */
export function Column({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.column, style]} />;
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 640 } });
