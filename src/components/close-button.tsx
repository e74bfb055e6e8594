import { StyleSheet } from 'react-native';

import { Drawing } from '@/icons/drawing';

import { Touchable } from './touchable';

export function CloseButton({ onPress, testID = 'close-button' }: { onPress?: () => void; testID?: string }) {
  return (
    <Touchable testID={testID} accessibilityLabel="Kapat" onPress={onPress} style={styles.button}>
      <Drawing name="close" width={16} height={16} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingHorizontal: 20, paddingVertical: 12 },
});
