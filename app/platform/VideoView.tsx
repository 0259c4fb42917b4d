import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView as Video, type VideoPlayer } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoViewProps {
  /** A film of the application, or its address. */
  source: number | string;
  isPaused: boolean;
  isMuted?: boolean;
  /** How it fills its box: whole, cropped or stretched. */
  fit?: 'contain' | 'cover' | 'stretch';
  onReady?: () => void;
  /** Tells the seconds played, four times a second. */
  onProgress?: (seconds: number) => void;
  ref?: Ref<{ restart: () => void }>;
  style?: StyleProp<ViewStyle>;
}

// Outside of the component, where React takes what a hook gave for unchanging.
const set = (player: VideoPlayer, fields: Partial<Pick<VideoPlayer, 'muted' | 'currentTime'>>) =>
  void Object.assign(player, fields);

/** A film without controls that starts over at its end. */
export function VideoView(props: VideoViewProps) {
  const { source, isPaused, isMuted = false, fit = 'contain', onReady, onProgress, ref } = props;
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.timeUpdateEventInterval = 0.25;
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onReady?.();
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEffect(() => {
    set(player, { muted: isMuted });
    if (isPaused) player.pause();
    else player.play();
  }, [player, isMuted, isPaused]);
  useImperativeHandle(ref, () => ({ restart: () => set(player, { currentTime: 0 }) }));

  return (
    <Video
      player={player}
      nativeControls={false}
      contentFit={fit === 'stretch' ? 'fill' : fit}
      style={props.style}
    />
  );
}
