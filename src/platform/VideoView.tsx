/*
 * Ties an expo-video player to the native view that shows it. Events of the player go out through
 * the optional callbacks, and commands come in through `handle`. Everything hangs on the one
 * `player`, which the hook replaces when `url` changes and releases on unmount.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView as NativeVideoView } from 'expo-video';
import { useEffect, useImperativeHandle, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  play(): void;
  pause(): void;
}

export interface VideoViewProps {
  /** A video file or a stream's playlist. */
  url: string;
  style?: StyleProp<ViewStyle>;
  handle?: Ref<VideoHandle>;
  onPlayingChange?: (isPlaying: boolean) => void;
  onEnd?: () => void;
  onError?: () => void;
}

/** A remote video that plays at once, with the phone's own controls; heard in silent mode too. */
export function VideoView(props: VideoViewProps) {
  const { url, style, handle, onPlayingChange, onEnd, onError } = props;
  const player = useVideoPlayer(url);
  // Starts playback after mounting, and again whenever another address brings a new player.
  useEffect(() => player.play(), [player]);
  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlayingChange?.(isPlaying));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  // Loading and readiness are reported here too; only an error is passed on.
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });
  // Rebuilt with the player, as a handle kept from before would still command the released one.
  useImperativeHandle(handle, () => ({ play: () => player.play(), pause: () => player.pause() }), [
    player,
  ]);
  return (
    <NativeVideoView
      player={player}
      style={style}
      nativeControls
      contentFit="contain"
      fullscreenOptions={{ enable: true, orientation: 'landscape', autoExitOnRotate: true }}
    />
  );
}
