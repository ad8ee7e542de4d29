import type {ComponentType, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface SignaturePadHandle {
  clear(): void;
  /** A PNG in Base64, with a transparent background. */
  toPng(): Promise<string>;
}

interface SignaturePadProps {
  ref: Ref<SignaturePadHandle>;
  color: string;
  onDraw(): void;
  style?: StyleProp<ViewStyle>;
}

export type SignaturePad = ComponentType<SignaturePadProps>;
