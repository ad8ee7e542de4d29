import type {Follower} from './Follower';

let start = {target: null as EventTarget | null, x: 0, y: 0, left: 0};
let row: HTMLElement | undefined;
let lastStep = 0;

/** The timers of pages that are still gliding to their place. */
const glides = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();
const GLIDE_MS = 600;

/** The innermost element around the pressed one that can still scroll in this direction. */
function findRow(target: EventTarget | null, distance: number) {
  for (let element = target as HTMLElement | null; element; element = element.parentElement) {
    const {scrollLeft, scrollWidth, clientWidth} = element;
    const room = distance > 0 ? scrollWidth - clientWidth - scrollLeft : scrollLeft;
    if (room >= 1 && /auto|scroll/.test(getComputedStyle(element).overflowX)) return element;
  }
}

/** A third of a page is added in the direction of the drag, so that a short drag is enough to turn the page. */
function settle(pages: HTMLElement) {
  const {style, scrollLeft, clientWidth} = pages;
  const letRest = () => {
    style.scrollSnapType = '';
  };
  letRest();
  if (getComputedStyle(pages).scrollSnapType === 'none') return;
  pages.scrollLeft = scrollLeft + (Math.sign(lastStep) * clientWidth) / 3;
  const place = pages.scrollLeft; // the browser has snapped to a page
  style.scrollSnapType = 'none';
  pages.scrollLeft = scrollLeft;
  pages.scrollBy({left: place - scrollLeft, behavior: 'smooth'});
  glides.set(pages, setTimeout(letRest, GLIDE_MS));
}

export const sideways: Follower = {
  touchstart({target, touches: [{clientX: x, clientY: y}]}) {
    start = {target, x, y, left: 0};
    row = undefined;
  },
  touchmove({touches: [{clientX: x, clientY: y}]}) {
    const distance = start.x - x;
    if (!row) {
      row = Math.abs(distance) > Math.abs(start.y - y) ? findRow(start.target, distance) : undefined;
      if (!row) return false;
      clearTimeout(glides.get(row));
      start.left = row.scrollLeft;
      row.style.scrollSnapType = 'none';
      row.dispatchEvent(new Event('scroll')); // the pressed element no longer looks pressed
    }
    const before = row.scrollLeft;
    row.scrollLeft = start.left + distance;
    lastStep = row.scrollLeft - before || lastStep;
    return true;
  },
  touchend() {
    if (row) settle(row);
  },
};
