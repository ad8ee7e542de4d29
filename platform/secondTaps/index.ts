/** On a phone a leaving screen takes the second tap itself. */
export function ignoreSecondTaps() {}
