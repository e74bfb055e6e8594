import { useVideoPlayer, VideoView } from 'expo-video';

import type { VideoProps } from './types';

export function Video({ address, style, testID }: VideoProps) {
  const player = useVideoPlayer(address, (ready) => ready.play());
  return <VideoView testID={testID} player={player} nativeControls contentFit="contain" style={style} />;
}
