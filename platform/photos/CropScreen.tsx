/*
 * Lets the member move and zoom an image behind a frame and hands over the part that the frame
 * shows. `CropScreen` first loads the image's size and mounts `Cropper` only then, because the
 * frame and the gestures are computed from it. Done passes the rectangle to `onChosen` with the
 * screen's `componentId`, and the caller closes the screen later; Cancel dismisses it directly.
 */
import {useEffect, useState} from 'react';
import {Image, Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Navigation} from '../navigation';
import {SPINNER} from '../navigation/tree/partNames';
import {Part} from '../navigation/views/Part';
import {CropCorners} from './CropCorners';
import {frameIn, type Size} from './cropGeometry';
import {sizeOf} from './sizeOf';
import type {CropOptions, CropRect} from './types';
import {useCropGesture} from './useCropGesture';

const BARS = 220;
const MARGIN = 14;

interface Props extends CropOptions {
  componentId: string;
  onChosen(rect: CropRect, componentId: string): void;
  onGone(): void;
}

export function CropScreen(props: Props) {
  const {componentId, path, onChosen, onGone} = props;
  const [picture, setPicture] = useState<Size>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    sizeOf(path).then(setPicture, () => setHasFailed(true));
    // Runs however the screen is closed, so a caller that waits for a rectangle learns that none
    // will come. It would also run if `path` or `onGone` changed, so both must stay the same while
    // the screen is open.
    return onGone;
  }, [path, onGone]);

  const close = () => void Navigation.dismissModal(componentId);
  return (
    <View style={styles.page}>
      {picture ? (
        <Cropper {...props} picture={picture} onDone={rect => onChosen(rect, componentId)} onCancel={close} />
      ) : (
        <>
          <Text style={styles.text}>{hasFailed ? 'This photo can’t be opened.' : ''}</Text>
          <Button text="Cancel" onPress={close} />
        </>
      )}
    </View>
  );
}

interface CropperProps extends CropOptions {
  picture: Size;
  onDone(rect: CropRect): void;
  onCancel(): void;
}

function Cropper(props: CropperProps) {
  const {path, width, height, cropperCircleOverlay, freeStyleCropEnabled, picture, onDone, onCancel} = props;
  const window = useWindowDimensions();
  // The largest space for the frame: a window of 390 by 844 leaves 362 by 624.
  const room = {width: window.width - 2 * MARGIN, height: window.height - BARS};
  const [pulled, setPulled] = useState<Size>();
  // `width` and `height` only give the proportions: 1250 by 500 becomes 362 by 144.8 in a room of
  // 362 by 624. If one is missing, the image's own proportions are used. A pulled frame has the
  // limit 1, so it shrinks when the window gets too small for it, but never grows to fill the
  // room.
  const frame = pulled ? frameIn(room, pulled, 1) : frameIn(room, width && height ? {width, height} : picture);
  const {handlers, pictureStyle, zoomBy, holdPicture, chosenRect} = useCropGesture(picture, frame);
  const [isCutting, setCutting] = useState(false);

  const cut = () => {
    // Stops the gestures, the corners, zooming and a second Done while the caller cuts the image
    // out. Nothing sets it back, because the caller closes the screen afterwards, even when
    // cutting fails. Cancel stays enabled.
    setCutting(true);
    onDone(chosenRect());
  };
  // `CropCorners` calls this once when a finger grips a corner, and the returned function for each
  // new size. The frame and the image behind it must get the same size.
  const onHold = () => {
    const fitPicture = holdPicture();
    return (next: Size) => {
      setPulled(next);
      fitPicture(next);
    };
  };

  return (
    <>
      <View style={styles.stage} {...(isCutting ? {} : handlers)}>
        <View
          style={[frame, styles.frame, cropperCircleOverlay && styles.circle, isCutting && styles.veiled]}
          pointerEvents="none"
        >
          <Image source={{uri: path}} style={[styles.ground, pictureStyle]} />
        </View>
        {freeStyleCropEnabled && !isCutting ? <CropCorners frame={frame} room={room} onHold={onHold} /> : null}
        {isCutting ? (
          <View style={styles.spinner}>
            <Part name={SPINNER} passProps={{color: '#FFFFFF'}} />
          </View>
        ) : null}
      </View>
      <View style={styles.bar}>
        <Button text="Cancel" onPress={onCancel} />
        <Button text="−" label="Zoom out" disabled={isCutting} onPress={() => zoomBy(1 / 1.25)} />
        <Button text="+" label="Zoom in" disabled={isCutting} onPress={() => zoomBy(1.25)} />
        <Button text="Done" disabled={isCutting} onPress={cut} />
      </View>
    </>
  );
}

interface ButtonProps {
  text: string;
  label?: string;
  disabled?: boolean;
  onPress(): void;
}

const Button = ({text, label = text, disabled, onPress}: ButtonProps) => (
  <Pressable
    style={[styles.button, disabled && styles.disabled]}
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#131416', justifyContent: 'center'},
  // Otherwise the browser zooms the whole page.
  stage: {flex: 1, alignItems: 'center', justifyContent: 'center', touchAction: 'none'},
  frame: {overflow: 'hidden', alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: '#FFFFFF'},
  ground: {backgroundColor: '#B5B8C0'}, // a transparent logo is visible on this gray, whether it is dark or white
  circle: {borderRadius: 9999},
  veiled: {opacity: 0.4}, // makes the white spinner visible on a bright image
  spinner: {position: 'absolute'},
  bar: {flexDirection: 'row', justifyContent: 'space-between', padding: MARGIN, paddingBottom: 34},
  button: {minWidth: 64, height: 48, alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.6},
  text: {color: '#FFFFFF', fontFamily: 'ProximaNova-Semibold', fontSize: 18, lineHeight: 22, textAlign: 'center'},
});
