/** The phone's window in points, of which the system keeps an edge above and below for itself. */
export const WINDOW = {width: 390, height: 844};
/** A clock above, three buttons below: the most that has to be left free. */
export const BARS = {top: 32, bottom: 48};
export const KEYBOARD_HEIGHT = 290;
