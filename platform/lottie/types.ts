import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

interface LottieProps {
  /** The animation as Lottie JSON. */
  source: object;
  isPlaying?: boolean;
  loop?: boolean;
  /** Shows one frame of the animation, from 0 to 1, instead of playing it. */
  progress?: number;
  speed?: number;
  onFinish?(): void;
  style?: StyleProp<ViewStyle>;
}

export type LottieComponent = ComponentType<LottieProps>;
