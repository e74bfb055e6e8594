import { MeasureMode, type MeasureFunction } from 'yoga-layout/load';

import { fontNamed } from './fonts';
import type { ViewNode } from './nodes';

interface Letters {
  fontFamily?: string;
  fontSize?: number;
}

const standardSize = 14;

/** Size of a text, which breaks between words, as on a phone. */
export function measureText(node: ViewNode): MeasureFunction {
  const words = wordsOf(node, {});
  const lineHeight = node.props.lineHeight ?? Math.max(0, ...words.map(({ height }) => height));
  return (width, widthMode) => {
    // Half a point more: a text fits into the very width that was measured for it.
    const room = widthMode === MeasureMode.Undefined ? Infinity : width + 0.5;
    const lines = [0];
    for (const word of words) {
      const line = lines.at(-1)!;
      if (line && line + word.width > room) lines.push(word.width);
      else lines[lines.length - 1] = line + word.width;
      if (word.endsLine) lines.push(0);
    }
    return {
      width: Math.min(Math.ceil(Math.max(...lines)), room),
      height: words.length && Math.min(lines.length, node.props.numberOfLines || Infinity) * lineHeight,
    };
  };
}

function wordsOf(node: ViewNode, outer: Letters): { width: number; height: number; endsLine: boolean }[] {
  const fontFamily = node.props.fontFamily ?? outer.fontFamily;
  const fontSize = node.props.fontSize ?? outer.fontSize ?? standardSize;
  if (node.name !== 'RCTRawText') return node.children.flatMap((child) => wordsOf(child, { fontFamily, fontSize }));
  const font = fontNamed(fontFamily);
  const widthOf = (word: string) => [...word].reduce((sum, letter) => sum + font.widthOf(letter), 0) * fontSize;
  return String(node.props.text ?? '')
    .split(/(?<=\s)/)
    .map((word) => ({ width: widthOf(word), height: font.lineHeight * fontSize, endsLine: word.endsWith('\n') }));
}

/** Height of one line, for fields without a text of their own. */
export const lineHeightOf = ({ props }: ViewNode): number =>
  props.lineHeight ?? fontNamed(props.fontFamily).lineHeight * (props.fontSize ?? standardSize);
