import GorhomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import {useCallback, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Easing} from 'react-native-reanimated';
import {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context';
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
  const [isClosing, setClosing] = useState(false); // a second tap on what closes the sheet does nothing
  useImperativeHandle(ref, () => ({
    snapToIndex: place => sheet.current?.snapToIndex(place),
    expand: () => sheet.current?.expand(),
    // A keyboard that goes with the sheet must not bring it back.
    collapse: () => isClosing || sheet.current?.collapse(),
    close: () => sheet.current?.close(),
  }));
  const animationConfigs = useBottomSheetTimingConfigs({duration: MOVE_MS, easing: Easing.elastic(SPRINGINESS)});
  const {bottom} = useSafeAreaInsets(); // the sheet itself reaches down behind the system's buttons
  const mostHeight = useSafeAreaFrame().height - TOP_GAP; // above the keyboard
  const isMeasured = snapPoints.includes(CONTENT);
  const [handleHeight, setHandleHeight] = useState(0);
  const content = (
    <View style={[styles.content, {paddingBottom: bottom}, isClosing && styles.closing]}>
      {children}
      {Footer ? <Footer /> : null}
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
        pressBehavior={backdropPressBehavior === 'close' ? 'close' : 'none'}
        style={[props.style, styles.backdrop]}
      >
        {Backdrop ? <Backdrop /> : null}
      </BottomSheetBackdrop>
    ),
    [Backdrop, backdropPressBehavior],
  );

  return (
    <GorhomSheet
      ref={sheet}
      index={index}
      snapPoints={snapPoints
        .filter(point => point !== CONTENT)
        .map(point => (typeof point === 'number' ? point + bottom : point))}
      enableDynamicSizing={isMeasured}
      maxDynamicContentSize={mostHeight}
      enablePanDownToClose={canPanDownToClose}
      enableContentPanningGesture={canPanContent}
      handleComponent={renderHandle}
      backdropComponent={Backdrop ? renderBackdrop : undefined}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      animationConfigs={animationConfigs}
      accessibilityLabel={accessibilityLabel}
      style={style}
      backgroundStyle={style}
      onAnimate={(_from, to) => setClosing(to < 0)}
      onChange={onChange}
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

const styles = StyleSheet.create({
  backdrop: {backgroundColor: 'transparent'},
  content: {flexShrink: 1, flexGrow: 1},
  closing: {pointerEvents: 'none'},
});
