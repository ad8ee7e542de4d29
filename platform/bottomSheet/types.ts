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

/** When the keyboard closes, a sheet at a higher snap point returns to the lowest one. */
export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  /** The lowest first. */
  snapPoints: SnapPoint[];
  /** The snap point at which the sheet opens; -1 is closed. */
  index?: number;
  canPanDownToClose: boolean;
  /** Whether members can also drag the sheet by its content, where the content doesn't scroll. */
  canPanContent: boolean;
  handle: ReactNode;
  Backdrop?: ComponentType;
  /** "close" closes the sheet on a tap on the backdrop. */
  backdropPressBehavior: string;
  /**
   * Stays visible at the bottom of the screen while a part of the sheet is below it. At the lowest of several snap
   * points it is hidden.
   */
  Footer?: ComponentType;
  style?: StyleProp<ViewStyle>;
  /** Names the sheet for screen readers. */
  accessibilityLabel?: string;
  /** Called when the sheet has come to rest at a snap point; -1 is closed. */
  onChange(index: number): void;
  onClose?(): void;
  children: ReactNode;
}

/**
 * A sheet with the snap point `CONTENT` leaves at least this height free above it, however long its content is. So
 * members still see the screen behind it, and can tap there.
 */
export const TOP_GAP = 44;

export const MOVE_MS = 300;

/** The easing of all sheets: a spring that hardly overshoots. */
export const springAt = (time: number) =>
  1 - Math.cos((time * Math.PI) / 2) ** 3 * Math.cos(time * SPRINGINESS * Math.PI);
export const SPRINGINESS = 0.2;
