import BackHandler, {pressBack, pressEscape} from './BackHandler.web';

/** Escape and the browser's back button have the effect of a phone's back button. */
export function startBackButton() {
  // The browser only reports its back button if the page has added a history entry. Browsers skip entries that were
  // added before the member has used the page, so this waits for the first touch or key.
  const layGuard = () => history.state?.isGuard || history.pushState({isGuard: true}, '');
  addEventListener('pointerdown', layGuard, true);
  addEventListener('keydown', layGuard, true);
  addEventListener('popstate', () => {
    if (history.state?.isGuard) return;
    if (pressBack()) history.forward();
    else BackHandler.exitApp();
  });
  addEventListener('keydown', event => {
    if (event.key === 'Escape' && !event.defaultPrevented) pressEscape();
  });
  // Fields of React Native Web don't pass on their key events, so the listener above misses Escape. As on a phone, the
  // first press in a field only closes the keyboard.
  const leaveField = ({key, target}: KeyboardEvent) => {
    if (key === 'Escape' && target instanceof HTMLElement && target.matches('input, textarea')) target.blur();
  };
  addEventListener('keydown', leaveField, true);
  return BackHandler;
}
