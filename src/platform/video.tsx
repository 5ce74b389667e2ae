import { VideoView as NativeVideoView, useVideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';

interface VideoViewProps {
  uri: string;
  isPlaying: boolean;
  /** Waits at its first picture. */
  isAtStart?: boolean;
  isLooping?: boolean;
  isMuted?: boolean;
  /** Told the film's length in seconds once it can play; 0 when it doesn't say. */
  onLoad: (seconds: number) => void;
}

/** A film without controls. */
export function VideoView({
  uri,
  isPlaying,
  isAtStart,
  isLooping = false,
  isMuted = false,
  onLoad,
}: VideoViewProps) {
  const player = useVideoPlayer(uri, created => {
    created.loop = isLooping;
    created.muted = isMuted;
  });
  const tellLength = useEffectEvent(() => onLoad(player.duration || 0));
  useEffect(() => {
    const listener = player.addListener('sourceLoad', () => tellLength());
    return () => listener.remove();
  }, [player]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  useEffect(() => {
    if (isAtStart) player.currentTime = 0;
  }, [player, isAtStart]);
  return <NativeVideoView player={player} nativeControls={false} contentFit="fill" style={{ flex: 1 }} />;
}
