import {type CSSProperties, type FocusEvent, useLayoutEffect, useRef} from 'react';
import type {Place} from './Place';

/**
 * Only the area in front reacts to touches, keys and screen readers. When a covered area comes to the front again, the
 * element that had the focus there gets it back. Covered areas are hidden with `visibility`, because a list loses its
 * scroll position with `display: none`.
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
