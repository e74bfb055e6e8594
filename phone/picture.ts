// Draws the phone's screen in a browser: good for sizes, positions and colours, not for finer points.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { chromium, type Browser } from '@playwright/test';

import { chromiumPath } from '../scripts/chromium.mjs';
import { window } from './device';
import { realAddress } from './native/network';
import { pictureIn } from './native/views';
import { root } from './places';
import type { Props, ViewNode } from './screen/nodes';
import { isScrolling, isWindow, type Point, type View } from './screen/screen';
import type { Traveller } from './traveller';

const assets = path.join(root, 'src/assets');
const files = readdirSync(assets, { recursive: true, encoding: 'utf8' });
const inlined = (file: string) => `data:;base64,${readFileSync(path.join(assets, file), 'base64')}`;

const fonts = files
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `@font-face { font-family: ${path.basename(file, '.ttf')}; src: url(${inlined(file)}) }`)
  .join('\n');
const pageStyle = `* { box-sizing: border-box } body { margin: 0; font: 14px sans-serif } ${fonts}`;

/** Android names the app's own pictures after their paths. */
const ownPictures = new Map(
  files.map((file) => [
    `src_assets_${file
      .replace(/\.\w+$/, '')
      .replaceAll(/[\\/]/g, '_')
      .toLowerCase()}`,
    file,
  ]),
);

export class Camera {
  private developed: Promise<unknown> = Promise.resolve();

  private constructor(
    private readonly browser: Browser,
    private readonly services: string,
    private readonly folder: string,
  ) {}

  static async open(services: string, folder: string) {
    return new Camera(await chromium.launch({ executablePath: chromiumPath() || undefined }), services, folder);
  }

  /** Closes the browser once all pictures are drawn. */
  close = () => this.developed.then(() => this.browser.close());

  /** Takes a picture of the screen. It is drawn later; the app doesn't wait for it. */
  take({ shown, keyboard, phone, steps }: Traveller, road: string) {
    const views = shown();
    const drawn = new Map(views.map((view): [View, string[]] => [view, []]));
    const layers = [systemParts(phone.statusBar, keyboard.top)];
    // From the last to the first, so that what lies in a view is drawn before the view itself.
    for (const view of views.toReversed()) {
      const around = isWindow(view) ? layers : (drawn.get(view.parent!) ?? layers);
      around.unshift(this.draw(view, drawn.get(view)!.join('')));
    }
    const name = `${road} ${String(steps.length).padStart(2, '0')} ${steps.at(-1)}`.replace(/[^\p{L}\d ,.-]/gu, '');
    const [content, file] = [layers.join(''), `${name}.png`];
    // One after the other: a browser with a page for each step has ended whole runs.
    this.developed = this.developed
      .then(() => this.develop(content, file))
      .catch((error: Error) => console.log(`  no picture "${file}": ${error.message.split('\n')[0]}`));
  }

  private async develop(content: string, file: string) {
    const page = await this.browser.newPage({ viewport: window, deviceScaleFactor: 2 });
    try {
      await page.setContent(`<style>${pageStyle}</style>${content}`, { waitUntil: 'load' });
      await page.screenshot({ path: path.join(this.folder, file) });
    } finally {
      await page.close();
    }
  }

  private draw(view: View, content: string): string {
    const { name, props, children } = view.node;
    const style = `${placeOf(view)};${css(props)}`;
    const picture = pictureIn(view);
    if (picture) return `<img src="${escape(this.addressOf(picture))}" style="${style};object-fit:${fitOf(props)}">`;
    if (name.startsWith('RNSVGSvgView')) return drawing(view.node, style);
    if (name === 'RCTText') return `<div style="${style};${linesOf(props)}">${children.map(letters).join('')}</div>`;
    if (name === 'AndroidTextInput') {
      return `<div style="${style};line-height:${view.frame.height}px">${escape(props.text || props.placeholder || '')}</div>`;
    }
    return `<div style="${style};${isScrolling(view) ? 'overflow:hidden' : ''}">${content}</div>`;
  }

  private addressOf(picture: string) {
    const own = ownPictures.get(picture) ?? /\/assets\/src\/assets\/([^?]+)/.exec(picture)?.[1];
    return own ? inlined(own) : realAddress(picture, this.services);
  }
}

const escape = (text: unknown) => String(text).replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const kebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** The clock in the colour that the app chose for it, and the keyboard. */
const systemParts = (statusBar: string, keyboardTop: number) => `
  <b style="position:absolute;left:16px;top:3px;color:${statusBar === 'dark-content' ? '#000' : '#fff'}">12:00</b>
  <div style="position:absolute;top:${keyboardTop}px;width:100%;height:100%;background:#bcc3ce"></div>`;

/** Position of a view inside its parent's border. */
function placeOf({ parent, place, node }: View) {
  const border = (side: string) => parent?.node.props[`border${side}Width`] ?? parent?.node.props.borderWidth ?? 0;
  const base: Point = parent && node.name !== 'RCTModalHostView' ? parent.place : { x: 0, y: 0 };
  const [left, top] = [place.x - base.x - border('Left'), place.y - base.y - border('Top')];
  return `position:absolute;border:0 solid;left:${left}px;top:${top}px;width:${place.width}px;height:${place.height}px`;
}

/** Native colours are numbers: opacity, red, green, blue. */
function colour(value: number) {
  const hex = (value >>> 0).toString(16).padStart(8, '0');
  return `#${hex.slice(2)}${hex.slice(0, 2)}`;
}

const lengths = /^(border\w*(Width|Radius)|fontSize|lineHeight|letterSpacing|padding\w*)$/;
const plain = /^(opacity|fontFamily|textAlign|textDecorationLine|overflow)$/;
const otherNames: Record<string, string> = { paddingHorizontal: 'padding-inline', paddingVertical: 'padding-block' };

/** Most native props have the same names in a browser. */
function css(props: Props): string {
  const rules = Object.entries(props).map(([name, value]) => {
    const rule = otherNames[name] ?? kebab(name);
    if (value === null || value === undefined) return '';
    if (/color$/i.test(name)) return `${rule}:${colour(value)}`;
    if (lengths.test(name)) return `${rule}:${typeof value === 'number' ? `${value}px` : value}`;
    return plain.test(name) ? `${rule}:${value}` : '';
  });
  const { colors, endPoint, transform } = props;
  if (colors) rules.push(`background:linear-gradient(${endPoint?.[0] ? 90 : 180}deg,${colors.map(colour)})`);
  // Translations are part of a view's position already.
  const steps: [string, unknown][] = Array.isArray(transform) ? transform.flatMap(Object.entries) : [];
  const turns = steps.filter(([how]) => /^(rotate|scale)/.test(how)).map(([how, value]) => `${how}(${value})`);
  if (turns.length) rules.push(`transform:${turns.join(' ')}`);
  return rules.filter(Boolean).join(';');
}

const fitOf = ({ contentFit, resizeMode }: Props) => contentFit ?? (resizeMode === 'contain' ? 'contain' : 'cover');

const linesOf = ({ numberOfLines }: Props) =>
  `overflow:hidden;${numberOfLines === 1 ? 'white-space:nowrap;text-overflow:ellipsis' : 'white-space:pre-wrap'}`;

const letters = ({ name, props, children }: ViewNode): string =>
  name === 'RCTRawText' ? escape(props.text) : `<span style="${css(props)}">${children.map(letters).join('')}</span>`;

const shapes: Record<string, string> = { RNSVGPath: 'path', RNSVGCircle: 'circle', RNSVGRect: 'rect', RNSVGGroup: 'g' };
const measures = [
  'd',
  'x',
  'y',
  'cx',
  'cy',
  'r',
  'rx',
  'ry',
  'width',
  'height',
  'opacity',
  'strokeWidth',
  'strokeOpacity',
];

function drawing({ name, props, children }: ViewNode, style = ''): string {
  const inner = children.map((child) => drawing(child)).join('');
  if (style) return `<svg style="${style}" viewBox="${viewBoxOf(props)}">${inner}</svg>`;
  const shape = shapes[name];
  if (!shape) return '';
  const paint = (side: string) =>
    props[side] === undefined ? '' : `${side}="${props[side]?.payload == null ? 'none' : colour(props[side].payload)}"`;
  const sizes = measures.map((each) => (props[each] == null ? '' : `${kebab(each)}="${props[each]}"`));
  const more = [
    paint('fill'),
    paint('stroke'),
    props.matrix ? `transform="matrix(${props.matrix})"` : '',
    props.vectorEffect ? 'vector-effect="non-scaling-stroke"' : '',
  ];
  return `<${shape} ${[...sizes, ...more].join(' ')} fill-rule="${props.fillRule ? 'nonzero' : 'evenodd'}">${inner}</${shape}>`;
}

const viewBoxOf = ({ minX = 0, minY = 0, vbWidth, vbHeight, bbWidth, bbHeight }: Props) =>
  [minX, minY, vbWidth || bbWidth, vbHeight || bbHeight].join(' ');
