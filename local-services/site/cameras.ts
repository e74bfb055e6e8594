/*
 * Answers an address that has onlyCam and belongs to a ski centre with a page of numbered camera
 * pictures, and gives undefined for others so that the caller goes on looking.
 */
import { slugOf } from '../hotels/destinations';
import { findSkiCentre } from '../hotels/winter';
import { html, type Reply } from '../reply';
import { layOut } from './layout';

/** Page with the live cameras of a ski centre: "/uludag-otelleri?onlyCam=1". */
export function showCameras({ pathname, searchParams }: URL): Reply | undefined {
  // The presence of onlyCam is enough; its value isn't read.
  const centre = searchParams.has('onlyCam') && findSkiCentre(pathname);
  if (!centre) return undefined;
  const pictures = Array.from(
    { length: centre.cameras },
    (_, i) =>
      `<img src="/images/banners/640x360/kar-${slugOf(centre.url)}-kamera-${i + 1}" alt=""><p class="note">Kamera ${i + 1}</p>`,
  );
  return html(200, layOut(centre.name, pictures.join('\n'), true));
}
