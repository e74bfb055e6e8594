import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  address: string;
  /** All that the request carries. */
  headers: Record<string, string>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
