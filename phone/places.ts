import path from 'node:path';

export const root = path.join(__dirname, '..');
export const cache = path.join(root, '.cache/phone');
