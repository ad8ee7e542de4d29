import type {ButtonOptions, ComponentLayout, Options} from '@/platform/navigation/types';
import {loadedComponent} from './components';
import {Item} from './Item';
import {mergeOptions} from './mergeOptions';
import {partNames} from './partNames';
import type {Stack} from './Stack';
import {SubscribableValue} from './SubscribableValue';

/** The back button of pushed screens whose options don't set any left buttons. */
export const BACK: ButtonOptions = {id: 'navigation.back', icon: 'back', accessibilityLabel: 'Back'};

export class Screen extends Item {
  readonly id: string;
  readonly name: string;
  readonly props: SubscribableValue<object>;
  readonly options = new SubscribableValue<Options>({});
  readonly isTransparent = false;
  /** These screens are rendered until the module of this one is loaded. */
  replaced: Screen[] = [];
  stack?: Stack;
  isMounted = false;
  /** The buttons of the screen's top bar don't exist then. */
  hasFailed = false;
  /** The typed text gets lost when the overlay closes. */
  isTypedIn = false;
  /**
   * True when the components around the screen, such as its top bar, have loaded or failed to load. Stays true when new
   * options need further components, so that the screen doesn't disappear while these load.
   */
  hasParts = false;
  private ownOptions: Options;

  constructor({id, name, passProps = {}, options = {}}: ComponentLayout) {
    super();
    this.id = id ?? `component${this.key}`;
    this.name = name;
    this.props = new SubscribableValue(passProps);
    this.ownOptions = options;
  }

  get component() {
    return loadedComponent(this.name);
  }

  /** Waits for the components around the screen, too, so that no screen appears without its top bar. */
  get isReady() {
    if (!this.component) return false;
    this.hasParts ||= partNames(this).every(name => loadedComponent(name) !== undefined);
    return this.hasParts;
  }

  /** The component's static options, overridden by those of the layout and of `mergeOptions`. */
  get own() {
    const fixed = this.component?.options;
    return mergeOptions(typeof fixed === 'function' ? fixed(this.props.get()) : fixed, this.ownOptions);
  }

  get leftButtons() {
    return this.options.get().topBar?.leftButtons ?? (this.openedBy === 'push' ? [BACK] : []);
  }

  /** A top bar that lies over the screen is left out when it is empty. */
  get hasTopBar() {
    const {topBar: {visible, drawBehind, title, rightButtons = []} = {}, bottomTab} = this.options.get();
    if (!this.stack || visible === false) return false;
    const hasButtons = this.leftButtons.length + rightButtons.length > 0;
    return !drawBehind || hasButtons || Boolean(title?.text || title?.component || bottomTab?.text);
  }

  get wayBack() {
    const [button] = this.isMounted && this.hasTopBar && !this.hasFailed ? this.leftButtons : [];
    return button?.component ? undefined : button;
  }

  get isCatchingTouches() {
    return this.options.get().overlay?.interceptTouchOutside !== false;
  }

  /** Whether it is an overlay that lets touches pass. */
  get isNotice() {
    return !this.stack && !this.isCatchingTouches;
  }

  merge(options: Options) {
    this.ownOptions = mergeOptions(this.ownOptions, options);
  }

  protected get shownOptions() {
    return this.options.get();
  }
}
