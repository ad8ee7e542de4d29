import type {ButtonOptions, ComponentLayout, Options} from '@/platform/navigation/types';
import {loadedComponent} from './components';
import {Item} from './Item';
import {mergeOptions} from './mergeOptions';
import {partNames} from './partNames';
import type {Stack} from './Stack';
import {SubscribableValue} from './SubscribableValue';

/** Closes a pushed screen that names no left buttons. */
export const BACK: ButtonOptions = {id: 'navigation.back', icon: 'back', accessibilityLabel: 'Back'};

export class Screen extends Item {
  readonly id: string;
  readonly name: string;
  readonly props: SubscribableValue<object>;
  /** Everything that holds for the screen, defaults included. */
  readonly options = new SubscribableValue<Options>({});
  readonly isTransparent = false;
  /** Drawn in its place until its module is there. */
  replaced: Screen[] = [];
  stack?: Stack;
  isMounted = false;
  /** It could not be drawn, so nothing of it answers a press. */
  hasFailed = false;
  /** What would be lost with it has not been kept anywhere else. */
  isTypedIn = false;
  /** They are there, or could not be fetched. Later ones, of changed options, do not take the screen away. */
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

  /** With all that is drawn around it, so that no screen comes without its top bar. */
  get isReady() {
    if (!this.component) return false;
    this.hasParts ||= partNames(this).every(name => loadedComponent(name) !== undefined);
    return this.hasParts;
  }

  /** Static options, below those of the layout and of later merges. */
  get own() {
    const fixed = this.component?.options;
    return mergeOptions(typeof fixed === 'function' ? fixed(this.props.get()) : fixed, this.ownOptions);
  }

  get leftButtons() {
    return this.options.get().topBar?.leftButtons ?? (this.openedBy === 'push' ? [BACK] : []);
  }

  /** One that lies over the screen and shows nothing is left out. */
  get hasTopBar() {
    const {topBar: {visible, drawBehind, title, rightButtons = []} = {}, bottomTab} = this.options.get();
    if (!this.stack || visible === false) return false;
    const hasButtons = this.leftButtons.length + rightButtons.length > 0;
    return !drawBehind || hasButtons || Boolean(title?.text || title?.component || bottomTab?.text);
  }

  /** The button by which a member would leave the screen. */
  get wayBack() {
    const [button] = this.isMounted && this.hasTopBar && !this.hasFailed ? this.leftButtons : [];
    return button?.component ? undefined : button;
  }

  /** An overlay that lets nothing below it be reached. */
  get isCatchingTouches() {
    return this.options.get().overlay?.interceptTouchOutside !== false;
  }

  /** Lies over the others and lets touches pass. */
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
