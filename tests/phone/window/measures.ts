/** The size of the phone's window in points. The system's bars cover its top and bottom. */
export const WINDOW = {width: 390, height: 844};
/** The heights of the status bar and of the navigation bar with three buttons, which is the highest one. */
export const BARS = {top: 32, bottom: 48};
export const KEYBOARD_HEIGHT = 290;
