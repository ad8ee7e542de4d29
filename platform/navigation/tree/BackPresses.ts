import type {OpenScreens} from './OpenScreens';
import type {Screen} from './Screen';

interface BackButton {
  addEventListener(event: 'hardwareBackPress', press: () => boolean): {remove(): void};
}

/**
 * Adds a listener for the back button for each open screen. The newest listener is called first. A screen's listener is
 * older than those of its components, so it gets the presses that they don't handle, and the screens below never get
 * any.
 */
export class BackPresses {
  private readonly listening = new Map<Screen, {remove(): void}>();
  private button?: BackButton;

  constructor(
    private readonly open: OpenScreens,
    private readonly goBack: () => boolean,
  ) {}

  listenTo(button: BackButton) {
    this.button = button;
    this.follow();
  }

  follow() {
    const {screens} = this.open;
    for (const [screen, subscription] of this.listening) {
      if (screens.includes(screen)) continue;
      subscription.remove();
      this.listening.delete(screen);
    }
    for (const screen of screens) {
      if (!this.button || this.listening.has(screen)) continue;
      const press = () => screen === this.open.front && this.goBack();
      this.listening.set(screen, this.button.addEventListener('hardwareBackPress', press));
    }
  }
}
