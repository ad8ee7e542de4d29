import type {Transition} from '@/platform/navigation/tree/Item';

/** If the element closes while it is still opening, it starts from its current position. */
export function animate(element: HTMLElement, {kind, ms}: Transition, direction: 'in' | 'out', onEnd: () => void) {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const away = kind === 'slide' && !isStill ? {transform: 'translateX(100%)'} : {opacity: 0};
  const animation = element.animate([{...away, offset: direction === 'in' ? 0 : 1}], {
    duration: ms,
    easing: 'cubic-bezier(.2, 0, 0, 1)',
    fill: direction === 'out' ? 'forwards' : 'none',
  });
  animation.onfinish = onEnd;
}
