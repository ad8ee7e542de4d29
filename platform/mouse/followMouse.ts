import {pulls} from '../refreshControl/followPull';
import type {Follower} from './Follower';
import {sideways} from './sideways';

/** Points that a hasty hand slips during a click. */
const SLIP = 12;
/** Less is no page that follows the mouse. */
const STEP = 6;

const hasWords = (element: Element) => [...element.childNodes].some(({nodeType}) => nodeType === Node.TEXT_NODE);

const leftOf = (element: Element) => element.getBoundingClientRect().left;

/** The mouse marks words, unless they are a button's. What follows a finger by itself follows the mouse, too. */
function isTaken(target: Element) {
  if (target.closest('input, textarea, select, [contenteditable=true]')) return true;
  if (hasWords(target) && getComputedStyle(target).cursor !== 'pointer') return true;
  for (let element: Element | null = target; element; element = element.parentElement) {
    if (getComputedStyle(element).touchAction === 'none') return true;
  }
  return false;
}

function followersAround(target: Element) {
  const followers: Follower[] = [sideways];
  for (let element: Element | null = target; element; element = element.parentElement) {
    const pull = pulls.get(element);
    if (pull) followers.push(pull);
  }
  return followers;
}

/**
 * Puts the mouse in the place of the finger: no scroll bars show in the drawn phone, and lists are pulled to make them
 * fresh. The click that ends a drag does not count.
 */
export function followMouse() {
  let start: MouseEvent | undefined;
  let follower: Follower | undefined;
  let hasDragged = false;
  let pressed = {element: document.documentElement as Element, x: 0, left: 0};

  const end = () => {
    follower?.touchend();
    start = follower = undefined;
  };

  const onMouseDown = (event: MouseEvent) => {
    end();
    hasDragged = false;
    const element = event.target as Element;
    pressed = {element, x: event.clientX, left: leftOf(element)};
    if (event.button === 0 && !isTaken(element)) start = event;
  };

  const onMouseMove = (event: MouseEvent) => {
    if (!start) return;
    if (!event.buttons) return end(); // let go outside the window
    const {target} = start;
    const moved = {target, touches: [event]};
    if (follower) {
      follower.touchmove(moved);
    } else {
      if (Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < SLIP) return;
      const begun = {target, touches: [start]};
      follower = followersAround(target as Element).find(each => {
        each.touchstart(begun);
        return each.touchmove(moved);
      });
      if (!follower) return end();
      hasDragged = true;
      getSelection()?.removeAllRanges();
    }
    event.preventDefault(); // marks no words
    event.stopPropagation();
  };

  /** Pages below tabs follow the mouse by themselves. */
  const wentAlong = ({clientX}: MouseEvent) =>
    pressed.element.isConnected &&
    Math.min(Math.abs(clientX - pressed.x), Math.abs(leftOf(pressed.element) - pressed.left)) >= STEP;

  const onClick = (event: MouseEvent) => {
    if (!event.detail || !(hasDragged || wentAlong(event))) return; // without detail it was a key
    event.preventDefault();
    event.stopImmediatePropagation();
  };

  const onDragStart = (event: Event) => {
    if (start) event.preventDefault(); // a link would follow the mouse
  };

  addEventListener('mousedown', onMouseDown, true);
  addEventListener('mousemove', onMouseMove, true);
  addEventListener('mouseup', end, true);
  addEventListener('click', onClick, true);
  addEventListener('dragstart', onDragStart, true);
}
