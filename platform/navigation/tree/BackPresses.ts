import type {OpenScreens} from './OpenScreens';
import type {Screen} from './Screen';

interface BackButton {
  addEventListener(event: 'hardwareBackPress', press: () => boolean): {remove(): void};
}

/**
 * The newest listener is asked first. Whatever opens listens before its own parts do, so it answers a press that they
 * let pass, and what lies beneath is never asked.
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
