import LottieView, {type AnimationObject} from 'lottie-react-native';
import {useEffect, useRef} from 'react';
import type {LottieComponent} from './types';

// The type check reads the package's browser half, which has another kind of handle.
type Player = {play(): void; pause(): void};

export const Lottie: LottieComponent = ({source, isPlaying = true, loop = false, progress, onFinish, ...props}) => {
  const player = useRef<Player>(null);

  const isStill = progress !== undefined;
  useEffect(() => {
    if (isStill) return; // a pause would drop the progress of a document that still loads
    if (isPlaying) player.current?.play();
    else player.current?.pause();
  }, [isPlaying, isStill]);

  return (
    <LottieView
      {...props}
      ref={player as never}
      source={source as AnimationObject}
      loop={loop}
      progress={progress}
      onAnimationFinish={isCancelled => {
        if (!isCancelled) onFinish?.();
      }}
    />
  );
};
