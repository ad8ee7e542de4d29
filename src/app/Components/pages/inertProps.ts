/** Hides an element from the keyboard and from screen readers. Phones ignore `inert`. */
export const inertProps: object = {'aria-hidden': true, inert: true};
