/*
 * Checks which addresses are read as a video of the service, as a file or as neither, and how an
 * id is put into the player's address.
 */
import { readVideo, videoPlayer } from './hotel-video';

const found = { kind: 'service', id: 'dQx4-w9_WcQ' };
const file = { kind: 'file' };

// An id has 11 characters: a longer text is cut, one of 10 fails. The service's domain must be in
// small letters, but a file's ending needn't be. A query may follow that ending, a "#" may not.
test.each([
  ['https://www.video.example/watch?v=dQx4-w9_WcQ', found],
  ['https://video.example/watch?list=7&v=dQx4-w9_WcQ&t=3', found],
  ['https://video.example/watch?v=dQx4-w9_WcQxyz', found],
  ['https://video.example/embed/dQx4-w9_WcQ?rel=0', found],
  ['https://video.example/v/dQx4-w9_WcQ', found],
  ['https://video.example/e/dQx4-w9_WcQ', found],
  ['https://video.example/user/zentra/clips/dQx4-w9_WcQ', found],
  ['https://vid.example/dQx4-w9_WcQ', found],
  ['https://player.example/embed/dQx4-w9_WcQ', found],
  ['dQx4-w9_WcQ', found],
  ['https://vid.example/dQx4-w9_WcQ.mp4', found],
  ['https://cdn.example/otel.MP4?size=720', file],
  ['https://cdn.example/canli.m3u8', file],
  ['https://cdn.example/canli.m3u8#t=3', undefined],
  ['https://cdn.example/otel.avi', undefined],
  ['https://video.example/shorts/dQx4-w9_WcQ', undefined],
  ['https://video.example/watch?v=dQx4-w9_Wc', undefined],
  ['https://VIDEO.example/watch?v=dQx4-w9_WcQ', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s', (address, video) => {
  expect(readVideo(address)).toEqual(video);
});

// The "%" is encoded as well, so "%2F" becomes "%252F" and can't turn back into a slash.
test('an id can’t lead the player elsewhere', () => {
  expect(videoPlayer("a#b%2F<c>'x")).toContain('/embed/a%23b%252F%3Cc%3E');
});
