import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

interface LottieProps {
  /** An animation document. */
  source: object;
  isPlaying?: boolean;
  loop?: boolean;
  /** Shows this moment, between 0 and 1, in place of playing. */
  progress?: number;
  speed?: number;
  onFinish?(): void;
  style?: StyleProp<ViewStyle>;
}

export type LottieComponent = ComponentType<LottieProps>;
