import type { StyleProp, TextStyle } from 'react-native';

import { Text, type TextProps } from '@/components/text';

/** Look of the matches of some keywords. A keyword is a regular expression; quotes and outer blanks don't count. */
export interface Highlight {
  keywords: string[];
  style: StyleProp<TextStyle>;
}

const patterns = ({ keywords }: Highlight) => keywords.map((word) => word.replace(/"/g, '').trim()).filter(Boolean);

interface SplitRequest {
  text: string;
  highlights: Highlight[];
  caseSensitive?: boolean;
}

/** Splits the text into matches and what lies between them. Where several keywords match, the first one counts. */
export function splitText({ text, highlights, caseSensitive = false }: SplitRequest) {
  const groups = highlights.flatMap(patterns).map((pattern) => `(${pattern})`);
  const pieces = groups.length ? text.split(new RegExp(groups.join('|'), caseSensitive ? '' : 'i')) : [text];
  return pieces.filter(Boolean);
}

interface HighlightedTextProps extends TextProps, Omit<SplitRequest, 'text'> {
  children: string;
}

export function HighlightedText({ children, highlights, caseSensitive = false, ...rest }: HighlightedTextProps) {
  const fits = (piece: string) => (pattern: string) =>
    new RegExp(`^(${pattern})$`, caseSensitive ? '' : 'i').test(piece);
  return (
    <Text {...rest}>
      {splitText({ text: children, highlights, caseSensitive }).map((piece, index) => (
        <Text
          key={index}
          fontFamily={rest.fontFamily}
          fontSize={rest.fontSize}
          color={rest.color}
          style={highlights.findLast((rule) => patterns(rule).some(fits(piece)))?.style}
        >
          {piece}
        </Text>
      ))}
    </Text>
  );
}
