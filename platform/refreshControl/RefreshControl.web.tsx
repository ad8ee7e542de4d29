/*
 * Shows a disc that follows the finger when content is pulled down in a browser. `followPull`
 * watches the outer view and reports the pull as a share of the needed distance, which places,
 * turns and fades in the disc. At the end the share returns to 0, and `onRefresh` runs if the pull
 * was long enough. From then on, the parent's `refreshing` decides whether the disc stays.
 */
import {useEffect, useRef, useState} from 'react';
import {type RefreshControlProps, StyleSheet, View} from 'react-native';
import {followPull} from './followPull';

/** `RefreshControl` of React Native Web does nothing, so the bundler replaces it with this one. */
export default function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const frame = useRef<View>(null);
  // The effect below runs only once and would otherwise keep calling the `onRefresh` of the first
  // render.
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;
  const [pulled, setPulled] = useState(0);

  useEffect(
    () =>
      followPull(frame.current as unknown as HTMLElement, {
        onMove: setPulled,
        onEnd(isFarEnough) {
          setPulled(0);
          if (isFarEnough) refresh.current?.();
        },
      }),
    [],
  );

  // Half of the needed pull gives 0.5: the disc is at -48 + 32 = -16, fully opaque and turned by
  // 135°. Beyond 1.3 it stops following the finger.
  const shown = refreshing ? 1 : Math.min(pulled, 1.3);
  return (
    <View ref={frame} style={style}>
      {children}
      <View
        accessibilityRole={refreshing ? 'progressbar' : undefined}
        accessibilityLabel={refreshing ? 'Refreshing' : undefined}
        aria-hidden={!refreshing}
        style={[
          styles.disc,
          {top: progressViewOffset, opacity: Math.min(shown * 2, 1)},
          {transform: [{translateY: -48 + 64 * shown}, {rotate: `${shown * 270}deg`}]},
          !pulled && styles.atEase,
        ]}
      >
        <View style={[styles.spinner, refreshing && styles.turning]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    left: '50%',
    width: 40,
    height: 40,
    marginLeft: -20,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0, 18, 71, 0.16)',
  },
  atEase: {transitionProperty: 'transform, opacity', transitionDuration: '200ms'},
  spinner: {
    width: 20,
    height: 20,
    borderWidth: 2.5,
    borderRadius: 10,
    borderColor: '#5E30E3',
    borderTopColor: 'rgba(94, 48, 227, 0.2)',
  },
  turning: {
    animationKeyframes: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
    animationDuration: '900ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as object,
});
