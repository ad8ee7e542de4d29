import {type View, within} from './View';
import {movedBy, textOf, type Window} from './Window';

const isShown = (view: View) => view.props.display !== 'none';

/** What a view draws of its children now, the lowest first: of a pager its page, of a stack what lies on top. */
export function shownChildren(view: View): View[] {
  const children = view.children.filter(isShown);
  if (view.name === 'RNCViewPager') return children.slice(view.page, view.page + 1);
  if (view.name === 'RNSScreenContainer') return children.filter(child => child.props.activityState !== 0);
  if (view.name === 'RNSScreenStack') {
    const opaque = children.map(({props}) => !/transparent/i.test(props.stackPresentation ?? '')).lastIndexOf(true);
    return children.slice(Math.max(opaque, 0));
  }
  return children
    .map((child, place) => ({child, place, level: Number(child.props.zIndex ?? 0)}))
    .sort((one, other) => one.level - other.level || one.place - other.place)
    .map(({child}) => child);
}

/** All that is drawn, from the back to the front. */
export function* shown(view: View): Generator<View> {
  yield view;
  for (const child of shownChildren(view)) yield* shown(child);
}

const clips = ({name, props}: View) => props.overflow === 'hidden' || /Scroll(View|ContentView)$/.test(name);

/** The view that a finger meets at a place of its parent. */
export function viewAt(view: View, x: number, y: number): View | undefined {
  const moved = movedBy(view);
  const [left, top] = [x - view.place.left - moved.x, y - view.place.top - moved.y];
  const {width, height} = view.place;
  const isInside = left >= 0 && top >= 0 && left < width && top < height;
  const touched = view.props.pointerEvents ?? 'auto';
  if (touched === 'none' || (!isInside && clips(view))) return;
  if (touched !== 'box-only') {
    for (const child of shownChildren(view).reverse()) {
      const found = viewAt(child, left + view.scroll.x, top + view.scroll.y);
      if (found) return found;
    }
  }
  return isInside && touched !== 'box-none' ? view : undefined;
}

export const nameOf = (view: View) =>
  view.props.accessibilityLabel ?? (view.name === 'RCTText' ? textOf(view) : undefined) ?? view.props.placeholder;

export const inWindow = (window: Window) => [...shown(window.root)];

export const holds = (outer: View, inner: View) => [...within(outer)].includes(inner);
