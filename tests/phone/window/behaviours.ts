/*
 * Plays the part of the native code of lists, images, modals, text fields, screens and pagers.
 * `ownBehaviours` builds a table by view name, and the window calls its entries when a view is
 * mounted, changed, placed, removed or given a command. The entries keep their state in the window
 * and its views (`focused`, `modals`, `scroll`, `page`) and answer with events. Focus and keyboard
 * events go out at once; the others wait for a timer in `sendSoon` and are dropped if the view is
 * gone by then.
 */
import {BARS, KEYBOARD_HEIGHT, WINDOW} from './measures';
import type {View} from './View';
import type {Behaviour, Window} from './Window';

/** Gives a field the focus, which opens the keyboard. Without a field, removes the focus and closes the keyboard. */
export function focus(window: Window, field: View | undefined) {
  const before = window.focused;
  if (before === field) return;
  window.focused = field;
  if (before?.node) {
    window.send(before, 'topEndEditing', {text: before.props.text ?? ''});
    window.send(before, 'topBlur');
  }
  if (field) window.send(field, 'topFocus');
  // Going from one field to another leaves the keyboard open, so neither keyboard event is sent.
  if (before && field) return;

  const height = field ? KEYBOARD_HEIGHT : 0;
  const screenY = WINDOW.height - BARS.bottom - height;
  window.engine.emit(field ? 'keyboardDidShow' : 'keyboardDidHide', {
    duration: 0,
    endCoordinates: {screenX: 0, screenY, width: WINDOW.width, height},
  });
}

export function scrollTo(window: Window, list: View, x: number, y: number) {
  const {width = 0, height = 0} = list.children[0]?.place ?? {};
  // Keeps an offset between 0 and the part that doesn't fit: content 2000 high in a list of 800
  // scrolls to 1200 at most, which is also where `Infinity` ends. Content smaller than the list
  // stays at 0.
  const held = (wanted: number, most: number) => Math.max(0, Math.min(wanted, most));
  list.scroll = {x: held(x, width - list.place.width), y: held(y, height - list.place.height)};
  window.changes++;
  const state = {
    contentOffset: list.scroll,
    contentSize: {width, height},
    layoutMeasurement: {width: list.place.width, height: list.place.height},
    contentInset: {top: 0, left: 0, bottom: 0, right: 0},
    zoomScale: 1,
  };
  window.sendSoon(list, 'topScroll', state);
  window.sendSoon(list, 'topMomentumScrollEnd', state);
}

/** How much of a view is covered by the system's bars. */
function insetsOf(window: Window, view: View) {
  const {left: x, top: y, width, height} = window.placeOf(view);
  // The bar counts only as far as the view reaches into it: with a bar of 24, a view ending at the
  // window's lower edge gets 24, one ending 10 above it gets 14, and one ending 30 above it gets
  // 0.
  const bottom = Math.max(Math.min(y + height - WINDOW.height, 0) + BARS.bottom, 0);
  return {insets: {top: Math.max(BARS.top - y, 0), right: 0, bottom, left: 0}, frame: {x, y, width, height}};
}

/** Sends the events of a loaded image as soon as a view gets a source. */
function pictures(window: Window): Behaviour {
  const loaded = new WeakMap<View, string>();
  const load = (view: View) => {
    const [source] = [view.props.src ?? view.props.source].flat();
    const uri = typeof source === 'string' ? source : source?.uri;
    // A change of other props must not report the same image again. Only the latest source is
    // kept, so going back to an earlier one loads again.
    if (!uri || loaded.get(view) === uri) return;
    loaded.set(view, uri);
    window.sendSoon(view, 'topLoadStart');
    window.sendSoon(view, 'topLoad', {source: {uri, url: uri}});
    window.sendSoon(view, view.name === 'RCTImageView' ? 'topLoadEnd' : 'topDisplay');
  };
  return {come: load, change: load};
}

export function ownBehaviours(window: Window): Record<string, Behaviour> {
  const list: Behaviour = {
    obey(view, command, given) {
      if (command === 'scrollTo') scrollTo(window, view, Number(given[0]), Number(given[1]));
      if (command === 'scrollToEnd') scrollTo(window, view, Infinity, Infinity);
    },
  };

  const picture = pictures(window);

  return {
    RCTImageView: picture,
    ViewManagerAdapter_ExpoImage: picture,
    RCTModalHostView: {
      come: view => {
        window.root.modals.push(view);
        window.sendSoon(view, 'topShow');
      },
      go: view => void window.root.modals.splice(window.root.modals.indexOf(view), 1),
    },
    RCTScrollView: list,
    AndroidHorizontalScrollView: list,
    AndroidTextInput: {
      come: view => {
        if (view.props.autoFocus) setTimeout(() => view.node && focus(window, view));
      },
      // Runs while the view still has its node, so a removed field still gets its last events.
      go: view => {
        if (window.focused === view) focus(window, undefined);
      },
      obey(view, command, given) {
        if (command === 'focus') focus(window, view);
        if (command === 'blur' && window.focused === view) focus(window, undefined);
        if (command === 'setTextAndSelection' && given[1] != null) window.change(view, {text: given[1]});
      },
    },
    RNCSafeAreaProvider: {
      move: view => window.sendSoon(view, 'topInsetsChange', insetsOf(window, view)),
    },
    RNSScreen: {
      come: view => {
        window.sendSoon(view, 'topWillAppear');
        window.sendSoon(view, 'topAppear');
      },
    },
    RNCViewPager: {
      come: view => {
        view.page = view.props.initialPage ?? 0;
        window.sendSoon(view, 'topPageSelected', {position: view.page});
      },
      obey: (view, command, [page]) => {
        // Variants of the command that begin with this word count too. The pager jumps to the
        // page, without steps in between.
        if (!command.startsWith('setPage')) return;
        view.page = Number(page);
        window.changes++;
        window.sendSoon(view, 'topPageScroll', {position: page, offset: 0});
        window.sendSoon(view, 'topPageSelected', {position: page});
        window.sendSoon(view, 'topPageScrollStateChanged', {pageScrollState: 'idle'});
      },
    },
  };
}
