import { useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { TextField, type TextFieldRef } from '@/components/text-field';

import type { DropdownStyles } from './dropdown-styles';
import type { DropdownTheme } from './dropdown-themes';

interface DropdownSearchProps {
  value: string;
  placeholder: string;
  theme: DropdownTheme;
  styles: DropdownStyles;
  loading: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  onChangeText: (text: string) => void;
  testID: string;
  /** Props of the field; they win over its own. */
  extraInputProps?: TextInputProps;
}

export function DropdownSearch({ theme, styles, loading, autoFocus = true, testID, ...props }: DropdownSearchProps) {
  const field = useRef<TextFieldRef>(null);
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => field.current?.focus(), 120);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  return (
    <View style={[styles.search, props.style]}>
      <TextField
        ref={field}
        testID={`${testID}-search`}
        role="searchbox"
        accessibilityLabel="Search dropdown items"
        value={props.value}
        placeholder={props.placeholder}
        placeholderTextColor={theme.colors.searchPlaceholder}
        onChangeText={props.onChangeText}
        {...props.extraInputProps}
        style={[styles.searchField, props.inputStyle, props.extraInputProps?.style]}
      />
      {loading && <ActivityIndicator size="small" color={theme.colors.loadingIndicator} style={styles.searchLoader} />}
    </View>
  );
}
