import GorhomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetView,
  useBottomSheetInternal,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import {type ReactNode, useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';
import {useCover} from '../doubleTaps/covers';
import {subscribeToKeyboard} from '../keyboard';
import {type BottomSheetProps, CONTENT, MOVE_MS, SPRINGINESS, TOP_GAP} from './types';

export {SheetFlatList, SheetScrollView, SheetSectionList} from './scrollables';

export function BottomSheet({
  ref,
  snapPoints,
  index = 0,
  canPanDownToClose,
  canPanContent,
  handle,
  Backdrop,
  backdropPressBehavior,
  Footer,
  style,
  accessibilityLabel,
  onChange,
  onClose,
  children,
}: BottomSheetProps) {
  const sheet = useRef<GorhomSheet>(null);
  const [isClosing, setClosing] = useState(false); // a second tap on the button that closes the sheet is ignored
  useCover(!isClosing);
  useImperativeHandle(ref, () => ({
    snapToIndex: place => sheet.current?.snapToIndex(place),
    expand: () => sheet.current?.expand(),
    collapse: () => sheet.current?.collapse(),
    close: () => sheet.current?.close(),
  }));
  const animationConfigs = useBottomSheetTimingConfigs({duration: MOVE_MS, easing: Easing.elastic(SPRINGINESS)});
  const {top, bottom} = useSafeAreaInsets(); // the sheet extends behind the system's navigation bar
  const {height} = useSafeAreaFrame(); // the height of the screen above the keyboard
  const mostHeight = height - top - TOP_GAP;
  const isMeasured = snapPoints.includes(CONTENT);
  const [handleHeight, setHandleHeight] = useState(0);
  const places = snapPoints
    .filter(point => point !== CONTENT)
    .map(point => (typeof point === 'number' ? point + bottom : point));
  const highest = places.at(-1);
  const highestPosition = typeof highest === 'number' ? Math.max(height - top - highest, 0) : 0;
  const restingPlace = useSharedValue(index);
  // How much of the sheet is below the screen while it is at a lower snap point.
  const [hidden, setHidden] = useState(0);
  const content = (
    <View style={[styles.content, {paddingBottom: Footer ? 0 : bottom + hidden}, isClosing && styles.closing]}>
      {children}
      <ReturnAfterKeyboard restingPlace={restingPlace} />
      <StayWhenCaught setClosing={setClosing} />
      {Footer ? (
        <Foot>
          <Footer />
        </Foot>
      ) : null}
    </View>
  );

  const renderHandle = useCallback(
    () => <View onLayout={({nativeEvent}) => setHandleHeight(nativeEvent.layout.height)}>{handle}</View>,
    [handle],
  );
  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        opacity={1}
        pressBehavior="none"
        accessible={false}
        accessibilityLabel=""
        style={[props.style, styles.backdrop]}
      >
        {Backdrop ? <Backdrop /> : null}
        {backdropPressBehavior === 'close' ? (
          // The package's own `pressBehavior` doesn't go through `isStray`, which ignores the second tap of a double
          // tap.
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={() => sheet.current?.close()}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
      </BottomSheetBackdrop>
    ),
    [Backdrop, backdropPressBehavior],
  );

  return (
    <GorhomSheet
      ref={sheet}
      index={index}
      snapPoints={places}
      enableDynamicSizing={isMeasured}
      maxDynamicContentSize={mostHeight}
      topInset={top}
      enablePanDownToClose={canPanDownToClose}
      enableContentPanningGesture={canPanContent}
      handleComponent={renderHandle}
      backdropComponent={Backdrop ? renderBackdrop : undefined}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      animationConfigs={animationConfigs}
      // Otherwise screen readers find a single slider instead of the sheet's content.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={accessibilityLabel ?? null}
      backgroundComponent={Background}
      style={style}
      backgroundStyle={style}
      onAnimate={(_from, to) => setClosing(to < 0)}
      onChange={(place, position) => {
        restingPlace.set(place);
        if (place >= 0 && !isMeasured) setHidden(position - highestPosition);
        onChange(place);
      }}
      onClose={onClose}
    >
      {isMeasured ? (
        <BottomSheetView style={{maxHeight: mostHeight - handleHeight}}>{content}</BottomSheetView>
      ) : (
        content
      )}
    </GorhomSheet>
  );
}

const Background = ({style}: BottomSheetBackgroundProps) => <View style={[style, styles.background]} />;

/**
 * When the keyboard closes, moves a sheet at a higher snap point back to the lowest one, and lets a closing sheet close
 * completely. This waits until the window has its full height again: positions that were measured with the keyboard are
 * wrong then, and the package would close the sheet.
 */
function ReturnAfterKeyboard({restingPlace}: {restingPlace: SharedValue<number>}) {
  const {animateToPosition, animatedAnimationState, animatedDetentsState} = useBottomSheetInternal();
  const isDue = useSharedValue(false);
  useEffect(() => subscribeToKeyboard(({name}) => isDue.set(name === 'keyboardDidHide')), [isDue]);
  useAnimatedReaction(
    () => animatedDetentsState.get().closedDetentPosition, // the height of the window
    (height, before) => {
      const {detents} = animatedDetentsState.get();
      if (height === before || height === undefined || !isDue.get() || !detents) return;
      isDue.set(false);
      const {nextIndex, source} = animatedAnimationState.get();
      if (nextIndex === -1) animateToPosition(height, source);
      else if (restingPlace.get() > 0) animateToPosition(detents[0], source);
    },
  );
  return null;
}

/**
 * A finger may stop a sheet that is closing. The package calls no callback when the sheet then returns to its old
 * place, so this component makes the sheet react to touches again.
 */
function StayWhenCaught({setClosing}: {setClosing(is: boolean): void}) {
  const {animatedAnimationState, animatedDetentsState, animatedPosition} = useBottomSheetInternal();
  useAnimatedReaction(
    () => animatedAnimationState.get().nextIndex,
    (next, before) => {
      const {closedDetentPosition = 0} = animatedDetentsState.get();
      const isStopped = before === -1 && next !== -1;
      if (isStopped && animatedPosition.get() < closedDetentPosition) scheduleOnRN(setClosing, false);
    },
  );
  return null;
}

/** Moved up by the height of the part of the sheet that is below the screen, so it stays visible. */
function Foot({children}: {children: ReactNode}) {
  const {animatedPosition, animatedDetentsState} = useBottomSheetInternal();
  const height = useSharedValue(0);
  const lifted = useAnimatedStyle(() => {
    const {detents = [0], highestDetentPosition = 0} = animatedDetentsState.get();
    const hidden = Math.min(animatedPosition.get(), detents[0] - height.get()) - highestDetentPosition;
    return {transform: [{translateY: -Math.max(hidden, 0)}]};
  });
  return (
    <Animated.View onLayout={({nativeEvent}) => height.set(nativeEvent.layout.height)} style={lifted}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: {backgroundColor: 'transparent'},
  background: {pointerEvents: 'none'},
  content: {flexShrink: 1, flexGrow: 1},
  closing: {pointerEvents: 'none'},
});
