import LottieView, {type AnimationObject} from 'lottie-react-native';
import {useEffect, useRef} from 'react';
import type {LottieComponent} from './types';

// TypeScript reads the package's types for browsers, in which the ref has other functions.
type Player = {play(): void; pause(): void};

export const Lottie: LottieComponent = ({source, isPlaying = true, loop = false, progress, onFinish, ...props}) => {
  const player = useRef<Player>(null);

  const isStill = progress !== undefined;
  useEffect(() => {
    if (isStill) return; // while the animation is loading, `pause` would reset its progress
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
