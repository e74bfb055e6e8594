import { StyleSheet, View } from 'react-native';

import type { VideoProps } from './types';

export function Video({ address, style, testID }: VideoProps) {
  return (
    <View testID={testID} style={[styles.area, style]}>
      <video src={address} autoPlay controls playsInline style={fitted} />
    </View>
  );
}

const fitted = { width: '100%', height: '100%' };

const styles = StyleSheet.create({ area: { overflow: 'hidden' } });
