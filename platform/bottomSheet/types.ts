import type {ComponentType, ReactNode, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** The height that the content takes by itself, the handle included. */
export const CONTENT = 'content';

/** Points, a share of the screen such as "100%", or `CONTENT`. */
export type SnapPoint = number | string;

export interface BottomSheetHandle {
  snapToIndex(index: number): void;
  expand(): void;
  collapse(): void;
  close(): void;
}

/** When the keyboard closes, a sheet at a higher snap point returns to the lowest one. */
export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  /** The lowest first. */
  snapPoints: SnapPoint[];
  /** -1 is closed. */
  index?: number;
  canPanDownToClose: boolean;
  /** Whether members can also drag the sheet by its content, where the content doesn't scroll. */
  canPanContent: boolean;
  handle: ReactNode;
  Backdrop?: ComponentType;
  /** "close" closes the sheet on a tap on the backdrop. */
  backdropPressBehavior: string;
  /** Hidden at the lowest of several snap points. */
  Footer?: ComponentType;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** Called when the sheet has come to rest at a snap point; -1 is closed. */
  onChange(index: number): void;
  onClose?(): void;
  children: ReactNode;
}

/** Stays free above a sheet with `CONTENT`, so that members still see the screen behind it, and can tap there. */
export const TOP_GAP = 44;

export const MOVE_MS = 300;

/** A spring that hardly overshoots. */
export const springAt = (time: number) =>
  1 - Math.cos((time * Math.PI) / 2) ** 3 * Math.cos(time * SPRINGINESS * Math.PI);
export const SPRINGINESS = 0.2;
