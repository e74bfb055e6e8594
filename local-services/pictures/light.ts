import { mix, type Colour } from './canvas';

export const hex = (text: string, cover = 1): Colour => {
  const value = parseInt(text.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255, cover];
};

export const fade = ([red, green, blue]: Colour, cover: number): Colour => [red, green, blue, cover];

interface Hour {
  sky: Colour;
  haze: Colour;
  sun: Colour;
  /** Tint that the sun gives every colour. */
  tint: Colour;
  /** Height of the sun, from 0 for high up to 1 for the horizon. */
  sunHeight: number;
  /** 0 by day, 1 when the lamps are lit. */
  evening: number;
}

const hour = (sky: string, haze: string, sun: string, tint: string, sunHeight: number, evening: number): Hour => ({
  sky: hex(sky),
  haze: hex(haze),
  sun: hex(sun),
  tint: hex(tint),
  sunHeight,
  evening,
});

const hours = [
  hour('#79b4e6', '#fdeedb', '#fff4d2', '#ffe9c9', 0.55, 0),
  hour('#3f93dc', '#d6f1f7', '#fffbe6', '#ffffff', 0.4, 0),
  hour('#4b9fd8', '#f4f3dc', '#fff8d8', '#fff6dd', 0.3, 0),
  hour('#5b86c8', '#ffd2a1', '#ffe08a', '#ffb877', 0.67, 0.5),
  hour('#4a4f94', '#fba98c', '#ffcf8f', '#d9788a', 0.75, 1),
];

export type Light = Hour & {
  /** Colour as it looks at this hour, at a distance from 0 for close by to 1 for the horizon. */
  on(colour: string, distance?: number, cover?: number): Colour;
};

/** Light of an hour, picked by `part` from 0 to 1. Everything in a scene takes its colours from it. */
export function lightAt(part: number): Light {
  const found = hours[Math.floor(part * hours.length)]!;
  return {
    ...found,
    on: (colour, distance = 0, cover = 1) => {
      const lit = mix(hex(colour), found.tint, 0.06 + found.evening * 0.14);
      return fade(mix(mix(lit, found.sky, found.evening ** 2 * 0.25), found.haze, distance), cover);
    },
  };
}
