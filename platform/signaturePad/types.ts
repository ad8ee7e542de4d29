import type {ComponentType, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface SignaturePadHandle {
  clear(): void;
  /** The signature on a transparent background, as a PNG in Base64. */
  toPng(): Promise<string>;
}

interface SignaturePadProps {
  ref: Ref<SignaturePadHandle>;
  color: string;
  /** Called when the member begins a line. */
  onDraw(): void;
  style?: StyleProp<ViewStyle>;
}

/** A field in which members sign with a finger. */
export type SignaturePad = ComponentType<SignaturePadProps>;
