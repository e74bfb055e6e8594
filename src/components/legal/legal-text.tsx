import { StyleSheet } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { linkProps } from '@/components/link-props';
import { Text, type TextProps } from '@/components/text';
import type { LegalDocument } from '@/core/helpers/legal-pages';

/** Small print. */
export function LegalText({ style, ...rest }: TextProps) {
  const { textColor } = useHotelTheme();
  return <Text fontFamily="regular" fontSize={13} color={textColor} {...rest} style={[styles.text, style]} />;
}

interface TextLinkProps {
  /** Address of the page; none where its text has to be loaded first. */
  address?: string;
  onPress: () => void;
  testID?: string;
  children: string;
}

/** Underlined link inside a `LegalText`. */
export function TextLink({ address, onPress, testID, children }: TextLinkProps) {
  const { checkDefColor } = useHotelTheme();
  const link = address === undefined ? ({ role: 'link', onPress } as const) : linkProps(address, onPress);
  return (
    <Text testID={testID} fontSize={13} color={checkDefColor} style={styles.link} {...link}>
      {children}
    </Text>
  );
}

interface LegalLinkProps extends Pick<TextLinkProps, 'testID' | 'children'> {
  page: LegalDocument;
  /** The `openPage` of `useLegalPage`. */
  onPress: (page: LegalDocument) => void;
}

/** Link to a legal page; its text may differ from the page's title. */
export function LegalLink({ page, onPress, ...rest }: LegalLinkProps) {
  return <TextLink {...rest} address={page.uri} onPress={() => onPress(page)} />;
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
