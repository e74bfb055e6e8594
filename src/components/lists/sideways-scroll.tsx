import type { ComponentPropsWithRef } from 'react';
import { ScrollView } from 'react-native';

export type SidewaysScrollProps = ComponentPropsWithRef<typeof ScrollView>;

export function SidewaysScroll(props: SidewaysScrollProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled" {...props} />
  );
}
