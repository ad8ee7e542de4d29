/*
 * Puts its children in a frame that clips them, and moves and scales them with the style that
 * `useCropGesture` derives from touches on that frame.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useCropGesture} from '@/platform/photos/useCropGesture';

interface ZoomViewProps {
  maximumScale: number;
  children: ReactNode;
}

/** The content never gets smaller than its frame. */
export function ZoomView({maximumScale, children}: ZoomViewProps) {
  // Replaced by the measured size at the first layout, and again whenever the layout changes.
  const [size, setSize] = useState({width: 1, height: 1});
  const {handlers, pictureStyle} = useCropGesture(size, size, maximumScale);

  return (
    <View {...handlers} onLayout={({nativeEvent}) => setSize(nativeEvent.layout)} style={styles.frame}>
      <View style={[styles.content, pictureStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden', touchAction: 'none'},
  content: {alignItems: 'center', justifyContent: 'center'},
});
