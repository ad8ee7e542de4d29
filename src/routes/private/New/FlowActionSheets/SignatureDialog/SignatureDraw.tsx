/*
 * Shows the drawing surface with a button to clear it, and tells the dialog whether there is a
 * drawing. The dialog owns the `pad` ref, through which it later exports the picture, and this
 * component uses the same ref for clearing.
 */
import {type RefObject, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SignaturePad} from '@/platform/signaturePad';
import type {SignaturePadHandle} from '@/platform/signaturePad/types';
import {Icon} from '@/src/app/Components/images/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface SignatureDrawProps {
  pad: RefObject<SignaturePadHandle | null>;
  setSignatureExists(exists: boolean): void;
}

/** The surface is empty each time it's shown. */
export function SignatureDraw({pad, setSignatureExists}: SignatureDrawProps) {
  const [isDrawn, setDrawn] = useState(false);
  // The dialog may still remember a drawing from before the surface was unmounted. Without this
  // reset, the member could sign with an empty surface.
  useOnMount(() => setSignatureExists(false));
  // Keeps two flags in step: the local one shows the clear button, and the dialog's one enables
  // signing.
  const change = (exists: boolean) => {
    setDrawn(exists);
    setSignatureExists(exists);
  };
  const clear = () => {
    pad.current?.clear();
    // The pad's `onDraw` only ever reports that something was drawn here, so clearing has to reset
    // the flags itself.
    change(false);
  };
  return (
    <View style={styles.surface}>
      <SignaturePad ref={pad} color={Colors.BLACK._TWO} onDraw={() => change(true)} style={styles.surface} />
      {isDrawn ? (
        <Pressable accessibilityRole="button" accessibilityLabel="Clear signature" onPress={clear} style={styles.clear}>
          <Icon name="close" color={Colors.GREY._THREE} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  surface: {flex: 1},
  clear: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
