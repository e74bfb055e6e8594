import { Drawing, type DrawingName } from '@/icons/drawing';

interface CardSvgProps {
  /** Brand from `checkCardType`. */
  name?: string;
  width?: number;
  height?: number;
}

const marks: Record<string, DrawingName> = { mastercard: 'card-mastercard', visa: 'card-visa' };

/** The logo of a card's brand, or a plain card. */
export function CardSvg({ name = '', width, height }: CardSvgProps) {
  const mark = marks[name];
  return mark ? (
    <Drawing name={mark} width={width ?? 68} height={height ?? 40} />
  ) : (
    <Drawing name="card-plain" width={width ?? 58} height={height ?? 30} />
  );
}
