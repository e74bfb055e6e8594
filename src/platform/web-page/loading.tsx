import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

export function Loading() {
  return (
    <View style={styles.cover} testID="web-page-loading">
      <ActivityIndicator color="#3f536c" />
    </View>
  );
}

export function LoadingFailed({ onRetry }: { onRetry?: () => void }) {
  return (
    <View style={styles.cover}>
      <Text style={styles.text}>Sayfa yüklenemedi. Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.</Text>
      {onRetry && (
        <Text accessibilityRole="button" testID="web-page-retry-button" onPress={onRetry} style={styles.retry}>
          Tekrar Dene
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  text: { padding: 24, fontSize: 14, textAlign: 'center', color: '#3f536c' },
  retry: { padding: 16, fontSize: 14, fontWeight: '600', color: '#1b82d1' },
});
