import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { linkProps } from '@/components/link-props';
import { Text } from '@/components/text';
import type { LegalDocument } from '@/core/helpers/legal-pages';

interface LegalLinkProps {
  page: LegalDocument;
  /** The `openPage` of `useLegalPage`. */
  onPress: (page: LegalDocument) => void;
  testID?: string;
  /** What is underlined; it may differ from the page's title. */
  children: string;
}

/** Words inside a text that lead to a legal page. They take their size from the text around them. */
export function LegalLink({ page, onPress, testID, children }: LegalLinkProps) {
  return (
    <Text testID={testID} style={styles.link} {...linkProps(page.uri, () => onPress(page))}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { color: colors.chosen, textDecorationLine: 'underline' } });
