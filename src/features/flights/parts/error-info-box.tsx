import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

export function ErrorInfoBox({ message }: { message: string }) {
  return (
    <View testID="flight-list-empty" style={styles.box}>
      <Text look="detail" color={colors.errorFrame}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 16, padding: 16, borderRadius: 8, backgroundColor: colors.errorTint },
});
