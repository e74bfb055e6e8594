import type { LoadAppFonts } from './types';

// app.config.ts puts the four fonts into the app.
export const loadAppFonts: LoadAppFonts = () => {};
