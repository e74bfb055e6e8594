// Every shared control in its states, on a page of its own: node scripts/gallery.mjs
import { spawnSync } from 'node:child_process';
import { rmSync, writeFileSync } from 'node:fs';

import './no-settings.js';
import { root } from './installed.mjs';

const out = `${root}.cache/gallery`;
rmSync(out, { recursive: true, force: true });

const options = {
  '--platform': 'web',
  '--entry-file': 'src/gallery/entry.ts',
  '--bundle-output': `${out}/index.js`,
  '--assets-dest': out,
  '--dev': 'false',
};
const { status } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export:embed', ...Object.entries(options).flat()],
  {
    cwd: root,
    stdio: 'inherit',
  },
);
if (status) process.exit(status);

writeFileSync(
  `${out}/index.html`,
  `<!doctype html>
<html lang="tr">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Gallery</title>
  <style>
    html, body, #root { height: 100%; margin: 0 }
    body { overflow: hidden }
    #root { display: flex }
  </style>
  <div id="root"></div>
  <script src="/index.js"></script>
</html>
`,
);
console.log('\n  The gallery is built. To open it: npx expo serve .cache/gallery\n');
