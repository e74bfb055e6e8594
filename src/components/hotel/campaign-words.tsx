import { Text } from '@/components/text';
import type { CampaignTextPart } from '@/core/records/hotel-search';

interface CampaignWordsProps {
  parts?: readonly CampaignTextPart[];
  fontSize: number;
  /** Replaces the parts' own colours. */
  color?: string;
  isCentred?: boolean;
}

const wordColors = { usual: '#781d7e' };

/** Parts without words are left out. */
export const campaignLines = (parts: readonly CampaignTextPart[] = []) =>
  parts.flatMap(({ label }) => (label?.text ? [label] : []));

/** Draws each part of a campaign's text on a line of its own. */
export function CampaignWords({ parts, fontSize, color, isCentred = false }: CampaignWordsProps) {
  return campaignLines(parts).map(({ text, style }, index) => (
    <Text
      key={index}
      fontFamily={style?.bold ? 'bold' : 'regular'}
      fontSize={fontSize}
      color={color ?? (style?.color || wordColors.usual)}
      style={isCentred && { textAlign: 'center' }}
    >
      {text}
    </Text>
  ));
}
