/*
 * Holds the state of a picker panel: the values that its wheels show, and where the panel is on
 * its way up or down. It goes from `down` through `rising` to `up`, and through `sinking` back to
 * `down`, and a timer of `showDuration` ends both movements. A turned wheel is reported at once
 * through `onValueChange`, whereas done and cancel first start the sinking and then tell the
 * parent.
 */
import {isEqual} from 'es-toolkit/predicate/isEqual';
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {useCover} from '@/platform/doubleTaps/covers';
import type {PickerAnyProps} from './PickerAny';
import {type PickerValue, turned} from './pickerWheels';

const listOf = (value: PickerAnyProps['selectedValue']) =>
  Array.isArray(value) ? (value as readonly PickerValue[]) : [value as PickerValue];

/** Keeps the selected values when the parent renders again, unless the parent passes other ones. */
function usePicked({pickerData, selectedValue, onValueChange}: PickerAnyProps) {
  const given = useRef({pickerData, selectedValue});
  const picked = useRef(listOf(selectedValue));
  const [, draw] = useState(picked.current);
  // Compared by content, so a parent that builds equal arrays on each render doesn't undo the
  // member's turns.
  if (!isEqual(given.current, {pickerData, selectedValue})) {
    given.current = {pickerData, selectedValue};
    picked.current = listOf(selectedValue);
  }
  const turn = (wheel: number, place: number) => {
    // Reads the ref, not the drawn value, so that two turns before the next render build on each
    // other.
    picked.current = turned(pickerData, picked.current, wheel, place);
    draw(picked.current);
    onValueChange?.(picked.current, wheel);
  };
  return {picked: picked.current, turn};
}

export function usePickerAny(props: PickerAnyProps) {
  const {ref, showDuration = 300, onPickerDone, onPickerCancel} = props;
  const {picked, turn} = usePicked(props);
  const [place, setPlace] = useState<'down' | 'rising' | 'up' | 'sinking'>('down');
  useCover(place === 'rising' || place === 'up');
  useEffect(() => {
    if (place === 'down' || place === 'up') return;
    const timer = setTimeout(() => setPlace(place === 'rising' ? 'up' : 'down'), showDuration);
    // If done is pressed while the panel is rising, this stops the timer that would still set it
    // to `up`.
    return () => clearTimeout(timer);
  }, [place, showDuration]);

  const show = () => {
    if (place === 'down') setPlace('rising');
  };
  const hide = () => {
    if (place === 'up') setPlace('sinking');
  };
  useImperativeHandle(ref, () => ({
    show,
    hide,
    // Does nothing while the panel moves, because `show` needs `down` and `hide` needs `up`.
    toggle: () => (place === 'up' ? hide() : show()),
    isPickerShow: () => place === 'up' || place === 'sinking',
  }));

  /** Only the first press counts, because the buttons still work while the panel slides away. */
  const answer = (tell?: () => void) => () => {
    if (place === 'sinking') return;
    setPlace('sinking');
    tell?.();
  };
  return {
    picked,
    turn,
    isDrawn: place !== 'down',
    slide: {
      animation: showDuration ? (place === 'sinking' ? 'pickerSinking' : 'pickerRising') : undefined,
      duration: showDuration,
    },
    done: answer(() => onPickerDone?.(picked)),
    cancel: answer(onPickerCancel),
  };
}
