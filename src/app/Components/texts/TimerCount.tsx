/*
 * Shows a number of seconds as hours, minutes and seconds.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface TimerCountProps {
  /** In whole seconds. */
  recordingTime: number;
  style?: StyleProp<TextStyle>;
  /** Added on both sides of each colon. */
  space?: string;
}

/**
 * Longer numbers stay whole, so 100 hours are shown as "100".
 */
const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Such as "01:30:05". */
export function TimerCount({recordingTime, style, space = ''}: TimerCountProps) {
  const hours = Math.floor(recordingTime / 3600);
  // The hours are taken out of the minutes: 3725 seconds are 62 whole minutes, of which 2 remain
  // beside 1 hour, and the 5 seconds left give "01:02:05".
  const minutes = Math.floor(recordingTime / 60) % 60;
  const parts = [hours, minutes, recordingTime % 60].map(twoDigits);
  return <PaperText style={style}>{parts.join(`${space}:${space}`)}</PaperText>;
}
