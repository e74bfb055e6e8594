import type { SvgProps } from '@/platform/svg';

import { Art } from './art';
import { drawings, type DrawingName } from './drawing-table';

export type { DrawingName };

interface DrawingProps extends Omit<SvgProps, 'color' | 'width' | 'height'> {
  name: DrawingName;
  /** A missing side follows from the other one. */
  width?: number;
  height?: number;
  color?: string;
}

/** Icon of a control or form. Icons that a title or the server names are drawn by `FeaturesSvg`. */
export function Drawing({ name, width, height, ...rest }: DrawingProps) {
  const { box, shapes } = drawings[name];
  const ratio = box[2] / box[3];
  const wide = width ?? (height === undefined ? 16 : height * ratio);
  return (
    <Art {...rest} viewBox={box.join(' ')} width={wide} height={height ?? wide / ratio} box={box} shapes={shapes} />
  );
}
