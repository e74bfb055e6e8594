import { createElement } from 'react';
// @ts-expect-error Only the browser's toolkit has it: it gives an element its styles and its test identifier.
import { createElement as createStyled } from 'react-native';
import type { PathProps, SvgProps } from 'react-native-svg';

// Plain SVG elements; the library would wrap each in components that take touches.
export const Circle = 'circle';
export const Defs = 'defs';
export const LinearGradient = 'linearGradient';
export const Rect = 'rect';
export const Stop = 'stop';
export const Text = 'text';

/**
 * Positioned as every other view: otherwise a picture behind it would cover it, and a long text beside it shrink it.
 */
export const Svg = ({ style, ...rest }: SvgProps) =>
  createStyled('svg', { ...rest, style: [{ position: 'relative', flexShrink: 0 }, style] });

export const Path = ({ transform, ...rest }: PathProps) =>
  createElement('path', { ...(rest as object), transform: transform && `matrix(${String(transform)})` });
