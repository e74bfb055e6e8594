import { Platform, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { linkProps } from '@/components/link-props';
import { Text, type TextProps } from '@/components/text';
import { devLog } from '@/core/helpers/dev-log';
import { links } from '@/platform/links';

import { toBlocks, type Block, type ListEntry, type Marks } from './html-blocks';
import { HtmlPicture } from './html-picture';
import { HtmlTable } from './html-table';
import { parseHtml } from './parse-html';

/** Look of a text and its distance from its neighbours. */
export interface HtmlLook
  extends
    Pick<TextProps, 'fontFamily' | 'fontSize' | 'color'>,
    Pick<TextStyle, 'lineHeight' | 'textAlign' | 'margin' | 'marginTop' | 'marginBottom'> {}

type StyledTag = 'p' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6' | 'b' | 'a';

/** Elements that office programs leave behind, to be dropped with their text. */
export const officeTags = ['u1:p', 'o:p', 'font'];

interface HtmlViewProps extends Pick<HtmlLook, 'fontFamily' | 'fontSize' | 'color' | 'lineHeight' | 'textAlign'> {
  html: string | null | undefined;
  /** Looks of paragraphs, headings, bold texts ("b", for "strong" too) and links. */
  tags?: Partial<Record<StyledTag, HtmlLook>>;
  /** Elements to drop with their text. */
  leftOut?: readonly string[];
  /** Whether the HTML may colour its texts and cells. Only on a white page, since it is written for one. */
  hasOwnColors?: boolean;
  /** Most lines of each paragraph. */
  numberOfLines?: number;
  /** Called with a pressed link; without it, links open outside the app. */
  onLinkPress?: (address: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Settings that all blocks of a view share. */
interface Page extends Pick<HtmlViewProps, 'tags' | 'hasOwnColors' | 'numberOfLines'> {
  base: HtmlLook;
  onLinkPress(address: string): void;
}

/** The fonts have no italic face: a browser slants the upright one, a phone would take a font of its own. */
const hasSlantedFace = Platform.OS === 'web';

/** Font size of headings, as a multiple of the text's. */
const headings: Record<string, number> = { h1: 1.5, h2: 1.3, h3: 1.15, h4: 1, h5: 1, h6: 1 };

function lookOf(tag: string, { base, tags }: Page): HtmlLook {
  const { fontSize = 14, lineHeight } = base;
  const scale = headings[tag];
  return {
    ...base,
    ...(tag === 'p' && { marginBottom: 8 }),
    ...(scale && {
      fontFamily: 'bold',
      fontSize: Math.round(fontSize * scale),
      lineHeight: lineHeight && Math.round(lineHeight * scale),
      marginTop: 8,
      marginBottom: 4,
    }),
    ...tags?.[tag as StyledTag],
  };
}

const openOutside = (address: string) =>
  void links.openAddress(address).catch((error: unknown) => devLog('A link could not be opened:', error));

/** HTML from a server, drawn with the app's own elements: nothing in it can run. */
export function HtmlView(props: HtmlViewProps) {
  const { html, tags, leftOut, hasOwnColors, numberOfLines, onLinkPress = openOutside, style, testID, ...base } = props;
  const page = { base, tags, hasOwnColors, numberOfLines, onLinkPress };
  return (
    <View style={style} testID={testID}>
      <Blocks blocks={toBlocks(parseHtml(html ?? ''), leftOut)} page={page} />
    </View>
  );
}

function Blocks({ blocks, page }: { blocks: Block[]; page: Page }) {
  return blocks.map((block, index) => {
    switch (block.kind) {
      case 'text':
        return <Words key={index} {...block} page={page} />;
      case 'picture':
        return <HtmlPicture key={index} {...block} onLinkPress={page.onLinkPress} />;
      case 'line':
        return <View key={index} style={styles.line} />;
      case 'list':
        return <Entries key={index} {...block} page={page} />;
      case 'table':
        return (
          <HtmlTable
            key={index}
            rows={block.rows}
            fontSize={page.base.fontSize}
            hasOwnColors={page.hasOwnColors}
            draw={(content) => <Blocks blocks={content} page={page} />}
          />
        );
    }
  });
}

function Entries({ entries, page }: { entries: ListEntry[]; page: Page }) {
  const { fontSize = 14 } = page.base;
  const markerWidth = Math.max(...entries.map(({ marker }) => marker.length)) * fontSize * 0.6;
  return (
    <View style={styles.list}>
      {entries.map(({ marker, content }, index) => (
        <View key={index} style={styles.entry}>
          <View style={{ minWidth: markerWidth }}>
            <Words tag="" runs={[{ text: marker, marks: {} }]} page={page} />
          </View>
          <View style={styles.content}>
            <Blocks blocks={content} page={page} />
          </View>
        </View>
      ))}
    </View>
  );
}

type WordsProps = Omit<Extract<Block, { kind: 'text' }>, 'kind'> & { page: Page };

function Words({ tag, align, runs, page }: WordsProps) {
  const { fontFamily, fontSize, color, ...style } = lookOf(tag, page);
  const look = { fontFamily, fontSize, color };
  return (
    <Text
      {...look}
      accessibilityRole={headings[tag] ? 'header' : undefined}
      numberOfLines={page.numberOfLines}
      style={[style, align && { textAlign: align }]}
    >
      {runs.map(({ text, marks }, index) =>
        Object.keys(marks).length ? (
          <MarkedText key={index} look={look} marks={marks} page={page}>
            {text}
          </MarkedText>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

interface MarkedTextProps {
  look: HtmlLook;
  marks: Marks;
  page: Page;
  children: string;
}

function MarkedText({ look, marks, page, children }: MarkedTextProps) {
  const { bold, italic, underlined, struck, color, background, address } = marks;
  const { tags, hasOwnColors } = page;
  const {
    fontFamily,
    fontSize,
    color: ink,
    ...rest
  }: HtmlLook = {
    ...look,
    ...(bold && { fontFamily: 'bold', ...tags?.b }),
    ...(address && { color: look.color ?? colors.accent, ...tags?.a }),
    ...(hasOwnColors && color && { color }),
  };
  const lines = [(underlined || address) && 'underline', struck && 'line-through'].filter(Boolean).join(' ');
  return (
    <Text
      fontFamily={fontFamily}
      fontSize={fontSize}
      color={ink}
      style={[
        rest,
        italic && hasSlantedFace && styles.italic,
        lines && { textDecorationLine: lines as TextStyle['textDecorationLine'] },
        hasOwnColors && background && { backgroundColor: background },
      ]}
      {...(address && linkProps(address, page.onLinkPress))}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  italic: { fontStyle: 'italic' },
  line: { height: 1, marginVertical: 8, backgroundColor: colors.line },
  list: { marginBottom: 8 },
  entry: { flexDirection: 'row', gap: 8 },
  content: { flex: 1 },
});
