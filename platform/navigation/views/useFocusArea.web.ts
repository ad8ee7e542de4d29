import {type CSSProperties, type FocusEvent, useLayoutEffect, useRef} from 'react';
import type {Place} from './Place';

/**
 * Only what is in front takes touches, keys and the screen reader. What was covered takes the focus up again where it
 * left it. Hidden with `visibility`: `display: none` makes a list forget its place.
 */
export function useFocusArea({isReachable, isVisible, isAtRest}: Place) {
  const element = useRef<HTMLDivElement>(null);
  const lastFocused = useRef<HTMLElement>(null);
  const isFront = isReachable && isAtRest;

  useLayoutEffect(() => {
    const active = document.activeElement;
    if (!isFront || (active && active !== document.body && !active.closest('[inert]'))) return;
    lastFocused.current?.focus({preventScroll: true});
    if (document.activeElement !== lastFocused.current) element.current?.focus({preventScroll: true});
  }, [isFront]);

  return {
    ref: element,
    'data-front': true,
    tabIndex: -1,
    inert: !isReachable,
    'aria-hidden': !isReachable || undefined,
    onFocus: (event: FocusEvent<HTMLElement>) => {
      lastFocused.current = event.target;
    },
    style: isVisible ? filling : covered,
  };
}

const filling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
};
const covered: CSSProperties = {...filling, visibility: 'hidden'};
