import type { LoadAppFonts } from './types';

export const loadAppFonts: LoadAppFonts = () => {
  const faces: Record<string, string> = {
    'Poppins-Regular': require('../../assets/fonts/Poppins-Regular.woff2'),
    'Poppins-Medium': require('../../assets/fonts/Poppins-Medium.woff2'),
    'Poppins-SemiBold': require('../../assets/fonts/Poppins-SemiBold.woff2'),
    'Poppins-Bold': require('../../assets/fonts/Poppins-Bold.woff2'),
  };
  for (const [family, address] of Object.entries(faces)) {
    const face = new FontFace(family, `url(${address})`, { display: 'swap' });
    document.fonts.add(face);
    face.load().catch(() => {}); // the browser's own font stays
  }
};
