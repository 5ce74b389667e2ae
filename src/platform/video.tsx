import { VideoView as NativeVideoView, useVideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';

interface VideoViewProps {
  uri: string;
  isPlaying: boolean;
  isLooping?: boolean;
  isMuted?: boolean;
  /** Told the film's length in seconds once it can play; 0 when it doesn't say. */
  onLoad: (seconds: number) => void;
  onFail: () => void;
}

/** A film without controls. Phones can play only a few at a time, so it is there only while it is seen. */
export function VideoView({
  uri,
  isPlaying,
  isLooping = false,
  isMuted = false,
  onLoad,
  onFail,
}: VideoViewProps) {
  const player = useVideoPlayer(uri, created => {
    created.loop = isLooping;
    created.muted = isMuted;
  });
  const tellLength = useEffectEvent(() => onLoad(player.duration || 0));
  const tellFailure = useEffectEvent(onFail);
  useEffect(() => {
    const listeners = [
      player.addListener('sourceLoad', () => tellLength()),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') tellFailure();
      }),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [player]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  return <NativeVideoView player={player} nativeControls={false} contentFit="fill" style={{ flex: 1 }} />;
}
