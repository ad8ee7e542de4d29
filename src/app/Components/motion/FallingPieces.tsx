import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {AnimatedView, animations} from '@/platform/animation';
import type {Easing} from '@/platform/animation/types';

const STEADY: Easing = [0, 0, 1, 1];

animations.set('falling', {
  from: {translateY: -100, rotate: 0},
  to: {translateY: SCREEN._HEIGHT + 100, rotate: 540},
});

interface FallingPiecesProps {
  count: number;
  /** The time that the slowest piece takes to fall. The fastest one takes half of it. In milliseconds. */
  duration: number;
  /** Each piece falls only once. */
  isOnce?: boolean;
  renderPiece(index: number): ReactNode;
}

/** Pieces that fall over the whole screen until the component unmounts. They don't block taps. */
export function FallingPieces({count, duration, isOnce, renderPiece}: FallingPiecesProps) {
  const [pieces] = useState(() =>
    Array.from({length: count}, (_, index) => ({
      index,
      left: Math.random() * SCREEN._WIDTH,
      delay: Math.random() * duration,
      duration: duration * (0.5 + Math.random() / 2),
    })),
  );
  return (
    <View aria-hidden style={styles.sky}>
      {pieces.map(({index, left, ...timing}) => (
        <AnimatedView
          key={index}
          animation="falling"
          easing={STEADY}
          iterationCount={isOnce ? 1 : 'infinite'}
          isDecoration
          {...timing}
          style={[styles.piece, {left}]}
        >
          {renderPiece(index)}
        </AnimatedView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: {...StyleSheet.absoluteFill, zIndex: 4, overflow: 'hidden', pointerEvents: 'none'},
  piece: {position: 'absolute', top: 0},
});
