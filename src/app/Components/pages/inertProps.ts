/** For the keyboard and the screen reader; a phone's toolkit does not know the second one. */
export const inertProps: object = {'aria-hidden': true, inert: true};
