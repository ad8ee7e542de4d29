import type {ComponentType, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface SignaturePadHandle {
  clear(): void;
  /** The drawing on a transparent ground, as a PNG picture in Base64. */
  toPng(): Promise<string>;
}

interface SignaturePadProps {
  ref: Ref<SignaturePadHandle>;
  color: string;
  /** With each line that begins. */
  onDraw(): void;
  style?: StyleProp<ViewStyle>;
}

/** Takes the lines that a finger draws. */
export type SignaturePad = ComponentType<SignaturePadProps>;
