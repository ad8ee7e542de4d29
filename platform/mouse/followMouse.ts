import {pulls} from '../refreshControl/followPull';
import type {Follower} from './Follower';
import {sideways} from './sideways';

/** Points by which the mouse may move during a click. A longer movement is a drag. */
const SLIP = 12;
/** If the pressed element has moved along with the mouse by this many points, a page was dragged. */
const STEP = 6;

const hasWords = (element: Element) => [...element.childNodes].some(({nodeType}) => nodeType === Node.TEXT_NODE);

const leftOf = (element: Element) => element.getBoundingClientRect().left;

/**
 * Whether a drag with the mouse already has another effect: it selects text outside of buttons, and moves elements that
 * handle touches themselves.
 */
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
 * Lets the mouse drag like a finger. On a computer, the app is shown in the frame of a phone, which has no scroll bars,
 * and lists are refreshed by pulling them down. The click at the end of a drag is ignored.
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
    if (!event.buttons) return end(); // the button was released outside of the window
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
    event.preventDefault(); // otherwise the browser selects text
    event.stopPropagation();
  };

  /** Whether the mouse has dragged the pages below tabs, which follow it without this module. */
  const wentAlong = ({clientX}: MouseEvent) =>
    pressed.element.isConnected &&
    Math.min(Math.abs(clientX - pressed.x), Math.abs(leftOf(pressed.element) - pressed.left)) >= STEP;

  const onClick = (event: MouseEvent) => {
    if (!event.detail || !(hasDragged || wentAlong(event))) return; // `detail` is 0 for a click by keyboard
    event.preventDefault();
    event.stopImmediatePropagation();
  };

  const onDragStart = (event: Event) => {
    if (start) event.preventDefault(); // otherwise the browser drags the link itself
  };

  addEventListener('mousedown', onMouseDown, true);
  addEventListener('mousemove', onMouseMove, true);
  addEventListener('mouseup', end, true);
  addEventListener('click', onClick, true);
  addEventListener('dragstart', onDragStart, true);
}
