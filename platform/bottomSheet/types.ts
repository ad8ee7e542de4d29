import type {ComponentType, ReactNode, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** The height that the content takes by itself, the handle included. */
export const CONTENT = 'content';

/** Points, a share of the screen such as "100%", or `CONTENT`. */
export type SnapPoint = number | string;

export interface BottomSheetHandle {
  /** 0 is the lowest snap point. */
  snapToIndex(index: number): void;
  expand(): void;
  collapse(): void;
  close(): void;
}

/** When the keyboard goes, a sheet that was raised returns to its lowest place. */
export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  /** The lowest first. */
  snapPoints: SnapPoint[];
  /** Where the sheet starts; -1 is closed. */
  index?: number;
  canPanDownToClose: boolean;
  /** Whether a finger on the content moves the sheet, as far as the content does not scroll. */
  canPanContent: boolean;
  handle: ReactNode;
  Backdrop?: ComponentType;
  /** What a tap on the backdrop does. */
  backdropPressBehavior: string;
  /** Stays at the screen's lower edge while only the upper part of the sheet shows; the lowest place has none. */
  Footer?: ComponentType;
  style?: StyleProp<ViewStyle>;
  /** Names the sheet for screen readers. */
  accessibilityLabel?: string;
  /** The sheet has come to rest at this snap point; -1: closed. */
  onChange(index: number): void;
  onClose?(): void;
  children: ReactNode;
}

/** Left free above a sheet that is as high as its content, so that the screen behind can be seen and tapped. */
export const TOP_GAP = 44;

export const MOVE_MS = 300;

/** How every sheet moves: out of a spring that barely swings. */
export const springAt = (time: number) =>
  1 - Math.cos((time * Math.PI) / 2) ** 3 * Math.cos(time * SPRINGINESS * Math.PI);
export const SPRINGINESS = 0.2;
