import BackHandler, {pressBack, pressEscape} from './BackHandler.web';

/** Escape and the browser's back button press the phone's. */
export function startBackButton() {
  // The back button needs an entry to go back to. Browsers skip entries that a page adds unasked, so it is laid down
  // at the first touch or key.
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
  // Fields keep their keys to themselves. As on a phone, the first press only hides the keyboard.
  const leaveField = ({key, target}: KeyboardEvent) => {
    if (key === 'Escape' && target instanceof HTMLElement && target.matches('input, textarea')) target.blur();
  };
  addEventListener('keydown', leaveField, true);
  return BackHandler;
}
