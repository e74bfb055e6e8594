import { StyleSheet, View } from 'react-native';

export function Divider({ isPremium }: { isPremium?: boolean }) {
  return <View style={[styles.line, isPremium && styles.premium]} />;
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: 'rgba(207,212,218,0.6)' },
  premium: { backgroundColor: 'rgba(255,255,255,0.25)' },
});
