import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoViewProps } from './VideoView';

export function VideoView(props: VideoViewProps) {
  const { source, isPaused, isMuted = false, fit = 'contain', onReady, onProgress, ref } = props;
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPaused) video.current?.pause?.();
    // A browser plays sound only after a touch.
    else video.current?.play?.().catch(() => undefined);
  }, [isPaused]);
  useImperativeHandle(ref, () => ({
    restart() {
      if (video.current) video.current.currentTime = 0;
    },
  }));

  return (
    <View style={props.style}>
      <video
        ref={video}
        src={typeof source === 'string' ? source : Asset.fromModule(source).uri}
        muted={isMuted}
        loop
        playsInline
        onCanPlay={onReady}
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
        style={{ width: '100%', height: '100%', objectFit: fit === 'stretch' ? 'fill' : fit }}
      />
    </View>
  );
}
