/*
 * Sorts a hotel's video address into a video of the service, known by its id, or a file, and
 * builds the player and picture addresses from such an id. The patterns are built once, from the
 * domains in the settings.
 */
import { settings } from '@/core/settings';

export type HotelVideo = { kind: 'service'; id: string } | { kind: 'file' };

/**
 * Without this, a dot in a domain would match any character.
 */
const inPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const id = '([^"&?/\\s]{11})';
const domain = inPattern(settings.VIDEO_DOMAIN);

/** Patterns of the video service's addresses. The first match counts. */
const forms = [
  `${domain}/(?:v|e|embed)/${id}`,
  `${domain}/.*[?&]v=${id}`,
  `${domain}/[^/]+/.+/${id}`,
  `${inPattern(settings.VIDEO_SHORT_DOMAIN)}/${id}`,
  `embed/${id}`,
  '^([\\w-]{11})$',
].map((form) => new RegExp(form));

const file = /\.(mp4|webm|ogg|mov|m3u8)(\?.*)?$/i;

/** How to play a hotel's video address; undefined if the app can't. */
export function readVideo(address = ''): HotelVideo | undefined {
  // The service goes before the file test, so its short address with ".mp4" at the end still
  // yields an id.
  for (const form of forms) {
    const found = form.exec(address)?.[1];
    if (found) return { kind: 'service', id: found };
  }
  return file.test(address) ? { kind: 'file' } : undefined;
}

export const videoPlayer = (videoId: string) =>
  `${settings.VIDEO_PLAYER_URL}${encodeURIComponent(videoId)}?autoplay=1&playsinline=1`;

export const videoPicture = (videoId: string) =>
  `${settings.VIDEO_IMAGE_HOST}/vi/${encodeURIComponent(videoId)}/sddefault.jpg`;
