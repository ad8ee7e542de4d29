import LottieView, {type AnimationObject} from 'lottie-react-native';
import {useEffect, useRef} from 'react';
import type {LottieComponent} from './types';

export const Lottie: LottieComponent = ({source, isPlaying = true, loop = false, onFinish, ...props}) => {
  const player = useRef<LottieView>(null);

  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.pause();
  }, [isPlaying]);

  return (
    <LottieView
      {...props}
      ref={player}
      source={source as AnimationObject}
      loop={loop}
      onAnimationFinish={isCancelled => {
        if (!isCancelled) onFinish?.();
      }}
    />
  );
};
