import type { UseAppFonts } from './types';

/** They start on their way with the app's code, long before the first text. */
function loadFaces() {
  const faces: Record<string, string> = {
    'Poppins-Regular': require('../../assets/fonts/Poppins-Regular.woff2'),
    'Poppins-Medium': require('../../assets/fonts/Poppins-Medium.woff2'),
    'Poppins-SemiBold': require('../../assets/fonts/Poppins-SemiBold.woff2'),
    'Poppins-Bold': require('../../assets/fonts/Poppins-Bold.woff2'),
  };
  for (const [family, address] of Object.entries(faces)) {
    const face = new FontFace(family, `url(${address})`, { display: 'swap' });
    document.fonts.add(face);
    face.load().catch(() => {}); // the browser's own letters stay
  }
}

// Unit tests know no fonts.
if (typeof FontFace !== 'undefined') loadFaces();

export const useAppFonts: UseAppFonts = () => true;
