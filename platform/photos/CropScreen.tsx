import {useEffect, useState} from 'react';
import {Image, Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Navigation} from '../navigation';
import {frameIn, type Size} from './cropGeometry';
import {sizeOf} from './sizeOf';
import type {CropOptions, CropRect} from './types';
import {useCropGesture} from './useCropGesture';

const BARS = 220;
const MARGIN = 14;

interface Props extends CropOptions {
  componentId: string;
  onEnd(rect?: CropRect): void;
}

/** The picture moves behind a frame of the wanted shape. */
export function CropScreen(props: Props) {
  const {componentId, path, onEnd} = props;
  const [picture, setPicture] = useState<Size>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    sizeOf(path).then(setPicture, () => setHasFailed(true));
    return () => onEnd(); // does nothing once a part is chosen
  }, [path, onEnd]);

  const close = () => void Navigation.dismissModal(componentId);
  const onDone = (rect: CropRect) => {
    onEnd(rect);
    close();
  };

  return (
    <View style={styles.page}>
      {picture ? (
        <Cropper {...props} picture={picture} onDone={onDone} onCancel={close} />
      ) : (
        <>
          <Text style={styles.text}>{hasFailed ? 'This picture cannot be opened.' : ''}</Text>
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

function Cropper({path, width, height, cropperCircleOverlay, picture, onDone, onCancel}: CropperProps) {
  const window = useWindowDimensions();
  const room = {width: window.width - 2 * MARGIN, height: window.height - BARS};
  const frame = frameIn(room, width && height ? {width, height} : picture);
  const {handlers, pictureStyle, zoomBy, chosenRect} = useCropGesture(picture, frame);

  return (
    <>
      <View style={styles.stage} {...handlers}>
        <View style={[frame, styles.frame, cropperCircleOverlay && styles.circle]} pointerEvents="none">
          <Image source={{uri: path}} style={pictureStyle} />
        </View>
      </View>
      <View style={styles.bar}>
        <Button text="Cancel" onPress={onCancel} />
        <Button text="−" label="Zoom out" onPress={() => zoomBy(1 / 1.25)} />
        <Button text="+" label="Zoom in" onPress={() => zoomBy(1.25)} />
        <Button text="Done" onPress={() => onDone(chosenRect())} />
      </View>
    </>
  );
}

function Button({text, label = text, onPress}: {text: string; label?: string; onPress(): void}) {
  return (
    <Pressable style={styles.button} accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#131416', justifyContent: 'center'},
  // The browser would zoom the page.
  stage: {flex: 1, alignItems: 'center', justifyContent: 'center', touchAction: 'none'},
  frame: {overflow: 'hidden', alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: '#FFFFFF'},
  circle: {borderRadius: 9999},
  bar: {flexDirection: 'row', justifyContent: 'space-between', padding: MARGIN, paddingBottom: 34},
  button: {minWidth: 64, height: 48, alignItems: 'center', justifyContent: 'center'},
  text: {color: '#FFFFFF', fontFamily: 'ProximaNova-Semibold', fontSize: 18, lineHeight: 22, textAlign: 'center'},
});
