/*
 * Turns a video address into a tile that switches between a preview and a player. The address is
 * read first, and its kind decides both where the preview comes from and which player is mounted.
 * One flag, isPlaying, drives the switch: pressing the preview sets it, while the close button and
 * leaving the page clear it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PlayMark } from '@/components/photos/play-mark';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { settings } from '@/core/settings';
import { Video } from '@/platform/video';
import { WebPage } from '@/platform/web-page';

import { readVideo, videoPicture, videoPlayer } from '../../logic/hotel-video';

interface VideoTileProps {
  address?: string;
  /** Replaces the video service's own preview. */
  cover?: string;
  height: number;
}

/** The hotel's video. A preview until it is pressed and after the page is left; nothing for an unplayable address. */
export function VideoTile({ address = '', cover, height }: VideoTileProps) {
  const [isPlaying, setIsPlaying] = useState(false);
  // The returned function runs when the page loses focus. Without useCallback the effect would be
  // new in each render, and its cleanup would stop the video right after the press that started
  // it.
  useFocusEffect(useCallback(() => () => setIsPlaying(false), []));
  const video = readVideo(address);
  if (!video) return null;

  const isFile = video.kind === 'file';
  if (!isPlaying) {
    // An empty cover counts as none, hence || and not ??. A file without a cover has no picture at
    // all, which leaves the play mark on the black tile.
    const picture = cover || (isFile ? undefined : videoPicture(video.id));
    return (
      <Touchable
        testID="hotel-gallery-video"
        accessibilityHint="Videoyu oynat"
        onPress={() => setIsPlaying(true)}
        style={[styles.tile, { height }]}
      >
        {picture && <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />}
        <PlayMark />
      </Touchable>
    );
  }
  // The close button comes after the player so that it lies on top of it.
  return (
    <View style={[styles.tile, { height }]}>
      {isFile ? (
        <Video testID="hotel-gallery-player" address={address} style={styles.player} />
      ) : (
        <WebPage
          testID="hotel-gallery-player"
          address={videoPlayer(video.id)}
          playerOf={settings.RUVUR_BACKREF}
          style={styles.player}
        />
      )}
      <Touchable
        testID="hotel-gallery-video-close"
        accessibilityHint="Videoyu kapat"
        hitSlop={8}
        onPress={() => setIsPlaying(false)}
        style={styles.close}
      >
        <Text color={colors.white}>✕</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { marginBottom: 12, borderRadius: 8, backgroundColor: colors.black, overflow: 'hidden' },
  player: { flex: 1, backgroundColor: colors.black },
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.photoShade,
  },
});
