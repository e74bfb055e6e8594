import type { LoadAppFonts } from './types';

// app.config.ts puts the four faces into the app.
export const loadAppFonts: LoadAppFonts = () => {};
