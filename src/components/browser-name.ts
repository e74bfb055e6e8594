import type { AccessibilityProps } from 'react-native';

interface Named extends Pick<AccessibilityProps, 'accessibilityLabel' | 'accessibilityHint'> {
  testID?: string;
}

/**
 * What a browser calls a control. It tells no hints, so one that is called by its test identifier takes its hint for a
 * name, or without one its own text.
 */
export const browserName = ({ testID, accessibilityLabel = testID, accessibilityHint }: Named) =>
  accessibilityLabel === testID ? accessibilityHint : accessibilityLabel;
