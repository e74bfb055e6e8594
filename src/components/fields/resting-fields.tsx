import { useEffect } from 'react';
import { Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

interface RestingFieldsProps extends ViewProps {
  isSending: boolean;
}

/** Fields of a form. They rest while it is being sent: what is typed meanwhile would be lost. */
export function RestingFields({ isSending, style, ...rest }: RestingFieldsProps) {
  useEffect(() => {
    if (isSending) Keyboard.dismiss();
  }, [isSending]);
  return <View {...rest} style={[style, isSending && styles.resting]} />;
}

const styles = StyleSheet.create({ resting: { pointerEvents: 'none', opacity: 0.6 } });
