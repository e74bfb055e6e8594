import { Canvas } from './canvas';
import { bay, oldTown, pool, sea, ship } from './coast';
import { emblems, pairs } from './emblem';
import { bath, roomOver, terraceOver } from './indoors';
import { balloons, city, concert, pines, snow, thermal } from './inland';
import { hex, lightAt } from './light';
import { box, HEIGHT, WIDTH, type Stage } from './stage';

/** Views of rooms and restaurants: "odakar" is a room in the snow. */
const views = { '': bay, cam: pines, sehir: city, kar: snow, balon: balloons };

/** Scenes by a word in the picture's name: "koy-3.jpg" shows a bay. Photos begin with one of the first nine. */
const scenes: Record<string, (stage: Stage) => void> = {
  deniz: sea,
  koy: bay,
  havuz: pool,
  cam: pines,
  sehir: city,
  kasaba: oldTown,
  kar: snow,
  termal: thermal,
  balon: balloons,
  gemi: ship,
  room: roomOver(sea),
  spa: bath,
  sahne: concert,
  // Themes and regions by their addresses.
  aquapark: pool,
  aquaparkli: pool,
  balayi: bay,
  butik: oldTown,
  cocuk: pool,
  denize: sea,
  doga: pines,
  erken: sea,
  evcil: pines,
  kapadokya: balloons,
  karadeniz: pines,
  kayak: snow,
  kis: snow,
  kultur: city,
  premium: roomOver(sea),
  yetiskin: bay,
  ...Object.fromEntries(
    Object.entries(views).flatMap(([name, view]) => [
      [`oda${name}`, roomOver(view)],
      [`restoran${name}`, terraceOver(view)],
    ]),
  ),
};

/** Random numbers that always follow from the name. */
function chanceOf(name: string) {
  let state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.codePointAt(0)!, 16777619);
  return () => {
    state = Math.imul(state ^ (state >>> 15), 0x2c1b3c6d) + 0x3779b9f5;
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  };
}

/** A photo in the size that its address names ("480x560"): the middle of the scene, from edge to edge. */
function photoCanvas(folders: string[]) {
  const named = folders.map((folder) => /^(\d{2,4})x(\d{2,4})$/.exec(folder)).find(Boolean);
  const [width, height] = named ? [Number(named[1]), Number(named[2])] : [WIDTH, HEIGHT];
  const scale = Math.max(width / WIDTH, height / HEIGHT);
  return new Canvas(width, height, { scale, left: (WIDTH - width / scale) / 2 });
}

/** Draws the picture of an address. The same address always gives the same picture. */
export async function drawPicture(address: string): Promise<Buffer> {
  const folders = address.toLowerCase().split('/');
  const name = folders.pop()!;
  const words = name.split(/[^a-z]+/);
  const chance = chanceOf(name);

  const set = words.includes('logo') ? 'logos' : folders.find((folder) => folder === 'logos' || folder === 'airlines');
  if (set) {
    const word = words.find((part) => part in emblems);
    const canvas = new Canvas(160, 160, { scale: 1.6, left: 0 });
    emblems[word ?? set]!(canvas, ...pairs[word ? 0 : Math.floor(chance() * pairs.length)]!);
    return canvas.toPng();
  }

  // Menus show their pictures small and round: the middle of a scene by day will do.
  const isSmall = folders.includes('menu');
  const canvas = isSmall
    ? new Canvas(200, 200, { scale: 200 / HEIGHT, left: (WIDTH - HEIGHT) / 2 })
    : photoCanvas(folders);
  const scene = scenes[words.find((part) => part in scenes) ?? ''] ?? [sea, bay, pool][Math.floor(chance() * 3)]!;
  scene({
    canvas,
    light: lightAt(chance() * (isSmall ? 0.6 : 1)),
    between: (from, to) => from + (to - from) * chance(),
  });
  // By moonlight white words can be read on it.
  if (words.includes('mehtap')) canvas.fill(box(0, 0, WIDTH, HEIGHT), hex('#0a1330', 0.65));
  return isSmall ? canvas.toPng() : canvas.toJpeg();
}
