import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  address: string;
  /** All headers of the request. */
  headers: Record<string, string>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
