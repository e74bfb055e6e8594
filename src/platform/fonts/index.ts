import type { UseAppFonts } from './types';

// app.config.ts puts the four faces into the app.
export const useAppFonts: UseAppFonts = () => true;
