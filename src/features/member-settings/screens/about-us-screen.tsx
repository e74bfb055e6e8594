/*
 * Shows the logo above a list of HTML pieces, which all get the same font, size and colour.
 */
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { HtmlView } from '@/components/html/html-view';
import { Screen } from '@/components/screen';
import { Drawing } from '@/icons/drawing';

import { contentList } from '../logic/about-us';

/**
 * Applies to h4 headings alone. It stands outside the component so that every render passes the
 * same object.
 */
const tags = { h4: { fontFamily: 'medium', fontSize: 14, marginTop: 12, marginBottom: 6 } } as const;

export function AboutUsScreen() {
  // contentList is imported and not held in state, so the index will do as a key.
  return (
    <Screen header={<NavigationBar title="Hakkımızda" />} contentStyle={styles.page}>
      <View style={styles.logo}>
        <Drawing name="logo" width={220} />
      </View>
      {contentList.map((html, index) => (
        <HtmlView
          key={index}
          html={html}
          fontFamily="regular"
          fontSize={12}
          lineHeight={19}
          color={colors.ink}
          tags={tags}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignSelf: 'center', width: '100%', maxWidth: 720, paddingHorizontal: 16, paddingBottom: 30 },
  logo: { alignItems: 'center', paddingVertical: 32 },
});
