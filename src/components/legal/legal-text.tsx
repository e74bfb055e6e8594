import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { linkProps } from '@/components/link-props';
import { Text, type TextProps } from '@/components/text';
import type { LegalDocument } from '@/core/helpers/legal-pages';

/** What a traveller is told or asked to agree to, in small print. */
export function LegalText({ style, ...rest }: TextProps) {
  return <Text fontFamily="regular" fontSize={13} {...rest} style={[styles.text, style]} />;
}

interface LegalLinkProps {
  page: LegalDocument;
  /** The `openPage` of `useLegalPage`. */
  onPress: (page: LegalDocument) => void;
  testID?: string;
  /** What is underlined; it may differ from the page's title. */
  children: string;
}

/** Words inside a `LegalText` that lead to a page. */
export function LegalLink({ page, onPress, testID, children }: LegalLinkProps) {
  return (
    <Text
      testID={testID}
      fontSize={13}
      color={colors.chosen}
      style={styles.link}
      {...linkProps(page.uri, () => onPress(page))}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
