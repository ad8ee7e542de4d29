/** For the keyboard and the screen reader; a phone's toolkit does not know the second one. */
export const outOfReach: object = {'aria-hidden': true, inert: true};
