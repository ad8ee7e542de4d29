/*
 * Lets the member pick a color by dragging on a two-dimensional panel and by moving a hue slider.
 * Both inputs go through `choose`, which merges the change into the current place, stores it and
 * reports the resulting color to the parent. The parent is expected to pass that color back as
 * `color`; the stored place stays in use as long as it still gives exactly this color. The panel
 * itself is the pure hue with a white gradient from the left and a black one from the top laid
 * over it.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {BLOCK_NATIVE_RESPONDER} from '@/platform/BLOCK_NATIVE_RESPONDER';
import {Slider} from '@/src/app/Components/fields/Slider';
import {ColorTrack, RAINBOW} from './ColorTrack';
import {colorAt, type PanelPlace, placeOf} from './panelPlace';

const THUMB = 32;

/**
 * Keeps a share in the range 0 to 1 when a drag leaves the panel: 340 on a panel 320 wide gives
 * 1.0625, which becomes 1.
 */
const within = (share: number) => Math.min(1, Math.max(0, share));

interface ColorPanelProps {
  color: string;
  /** Called with each color while the member drags. */
  onChange(color: string): void;
}

/** A panel with all shades of one hue, and a slider for the hue below it. It fills the available height. */
export function ColorPanel({color, onChange}: ColorPanelProps) {
  // Starts at 1 rather than 0, so that a division in `moveTo` before the first layout can't give
  // NaN.
  const [size, setSize] = useState({width: 1, height: 1});
  // The thumbs keep the position that the member gave them, because it can't always be calculated from the color: grey
  // has no hue, and black can be anywhere on the bottom edge.
  const [put, setPut] = useState(() => placeOf(color));
  // A color set from outside no longer matches `put`, so its place is calculated afresh. At hue
  // 120, x 0.7 and y 1 the color is #000000, and the thumb stays there instead of jumping to the
  // left edge.
  const place = colorAt(put) === color ? put : placeOf(color);
  const grip = useRef({x: 0, y: 0});

  const choose = (changes: Partial<PanelPlace>) => {
    const next = {...place, ...changes};
    setPut(next);
    onChange(colorAt(next));
  };
  const moveTo = (x: number, y: number) => choose({x: within(x / size.width), y: within(y / size.height)});
  const onGrant = ({nativeEvent: {locationX, locationY, pageX, pageY}}: GestureResponderEvent) => {
    // The offset from page to panel coordinates. If the touch starts at 30 in the panel and 50 on
    // the page, it is -20, and a later page position of 90 means 70 in the panel.
    grip.current = {x: locationX - pageX, y: locationY - pageY};
    moveTo(locationX, locationY);
    return BLOCK_NATIVE_RESPONDER;
  };

  return (
    <View style={styles.whole}>
      <View
        testID="color.panel"
        onLayout={({nativeEvent}) => setSize(nativeEvent.layout)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={onGrant}
        onResponderMove={({nativeEvent: {pageX, pageY}}) => moveTo(pageX + grip.current.x, pageY + grip.current.y)}
        style={[styles.panel, {backgroundColor: colorAt({hue: place.hue, x: 1, y: 0})}]}
      >
        <LinearGradient
          colors={['#FFFFFF', '#FFFFFF00']}
          start={{x: 0, y: 0}}
          end={{x: 1, y: 0}}
          style={styles.shades}
        />
        <LinearGradient colors={['#00000000', '#000000']} style={styles.shades} />
        <View
          style={[styles.thumb, {transform: [{translateX: place.x * size.width}, {translateY: place.y * size.height}]}]}
        />
      </View>
      <Slider
        accessibilityLabel="Hue"
        minValue={0}
        maxValue={360}
        value={place.hue}
        thumb={THUMB}
        track={<ColorTrack colors={RAINBOW} />}
        onChange={hue => choose({hue})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: {flex: 1, gap: 20},
  panel: {flex: 1, borderRadius: 6, touchAction: 'none', cursor: 'pointer'} as object,
  shades: {...StyleSheet.absoluteFill, borderRadius: 6, pointerEvents: 'none'},
  thumb: {
    position: 'absolute',
    left: -THUMB / 2,
    top: -THUMB / 2,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 1px 6px rgba(0, 18, 71, 0.3)',
    pointerEvents: 'none',
  },
});
