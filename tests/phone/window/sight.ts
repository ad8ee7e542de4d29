import {takesTouches} from './takesTouches';
import {isModal, type View} from './View';
import {movedBy, textOf} from './Window';

/** What a view draws of its children now, the lowest first: of a pager its page, of a stack what lies on top. */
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

/** All that is drawn, from the back to the front. */
export function* shown(view: View): Generator<View> {
  yield view;
  for (const child of shownChildren(view)) yield* shown(child);
}

const isClipping = ({name, props}: View) => props.overflow === 'hidden' || name.endsWith('ScrollView');

/** The view that a finger meets at a place of its parent. */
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

/** What a screen reader finds. A view with a name of its own is read in place of the texts that stand in it. */
export function* heard(view: View, isSpokenFor = false): Generator<View> {
  const {accessible, accessibilityLabel, importantForAccessibility} = view.props;
  if (importantForAccessibility === 'no-hide-descendants') return;
  if (accessible || !isSpokenFor) yield view;
  for (const child of shownChildren(view)) yield* heard(child, accessible ? !!accessibilityLabel : isSpokenFor);
}

/** What a screen reader says of a view, or what can be read there. */
export function nameOf(view: View): string | undefined {
  const {accessibilityLabel, placeholder} = view.props;
  if (accessibilityLabel) return accessibilityLabel;
  return {RCTText: textOf(view), AndroidTextInput: placeholder}[view.name];
}
