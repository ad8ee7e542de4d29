import {takesTouches} from './takesTouches';
import {isModal, type View} from './View';
import {movedBy, textOf} from './Window';

/** The lowest first. A stack shows the screens below its topmost one only if that is transparent. */
export function shownChildren({name, page, children, modals}: View): View[] {
  const drawn = children.filter(child => child.props.display !== 'none' && !isModal(child));
  if (name === 'RNCViewPager') return drawn.slice(page, page + 1);
  if (name === 'RNSScreenContainer') return drawn.filter(({props}) => props.activityState !== 0);
  if (name === 'RNSScreenStack') {
    const covering = drawn.findLastIndex(({props}) => !/transparent/i.test(props.stackPresentation ?? ''));
    return drawn.slice(Math.max(covering, 0));
  }
  const levelOf = ({props}: View) => Number(props.zIndex ?? 0);
  return [...drawn.sort((one, other) => levelOf(one) - levelOf(other)), ...modals];
}

/** The lowest first. */
export function* shown(view: View): Generator<View> {
  yield view;
  for (const child of shownChildren(view)) yield* shown(child);
}

const isClipping = ({name, props}: View) => props.overflow === 'hidden' || name.endsWith('ScrollView');

/** The view that a finger touches at a point. The point is relative to the parent of `view`. */
export function viewAt(view: View, x: number, y: number): View | undefined {
  const {place, scroll, props} = view;
  const moved = movedBy(view);
  const [left, top] = [x - place.left - moved.x, y - place.top - moved.y];
  const isInside = left >= 0 && top >= 0 && left < place.width && top < place.height;
  if (props.pointerEvents === 'none' || (!isInside && isClipping(view))) return;
  if (props.pointerEvents !== 'box-only') {
    for (const child of shownChildren(view).reverse()) {
      const found = viewAt(child, left + scroll.x, top + scroll.y);
      if (found) return found;
    }
  }
  return isInside && takesTouches(view) ? view : undefined;
}

/** The views that a screen reader finds. It reads the label of a view instead of the texts inside it. */
export function* heard(view: View, isSpokenFor = false): Generator<View> {
  const {accessible, accessibilityLabel, importantForAccessibility} = view.props;
  if (importantForAccessibility === 'no-hide-descendants') return;
  if (accessible || !isSpokenFor) yield view;
  for (const child of shownChildren(view)) yield* heard(child, accessible ? !!accessibilityLabel : isSpokenFor);
}

export function nameOf(view: View): string | undefined {
  const {accessibilityLabel, placeholder} = view.props;
  if (accessibilityLabel) return accessibilityLabel;
  return {RCTText: textOf(view), AndroidTextInput: placeholder}[view.name];
}
