import type {ComponentType} from 'react';

/** A screen, sheet, overlay or part of a top bar, opened by the name under which it was registered. */
export interface ComponentLayout {
  name: string;
  /** Generated when absent. The screen receives it as `componentId`. */
  id?: string;
  passProps?: object;
  options?: Options;
}

export interface StackLayout {
  id?: string;
  children: OneScreen[];
  options?: Options;
}

interface BottomTabsLayout {
  id?: string;
  children: (OneScreen | {stack: StackLayout})[];
  options?: Options;
}

export type OneScreen = {component: ComponentLayout};
export type Layout = OneScreen | {stack: StackLayout} | {bottomTabs: BottomTabsLayout};

/**
 * Merged in this order, later ones override earlier ones: defaults, tabs, stack, the component's static options,
 * layout, `mergeOptions`. Lists are replaced as a whole.
 */
export interface Options {
  layout?: {
    backgroundColor?: string;
    /** Overrides `backgroundColor`. */
    componentBackgroundColor?: string;
    orientation?: string[];
  };
  window?: {backgroundColor?: string};
  statusBar?: StatusBarOptions;
  topBar?: TopBarOptions;
  bottomTabs?: BottomTabsOptions;
  bottomTab?: BottomTabOptions;
  overlay?: {
    /** True by default. */
    interceptTouchOutside?: boolean;
    handleKeyboardEvents?: boolean;
  };
  modalPresentationStyle?: ModalPresentationStyle;
  animations?: Partial<Record<AnimatedOperation, TransitionOptions>>;
  /** Whether members can go back with a swipe on iPhones. */
  popGesture?: boolean;
}

/** With the two "over" styles, the screen below stays visible. */
export type ModalPresentationStyle = 'fullScreen' | 'pageSheet' | 'overCurrentContext' | 'overFullScreen';

export interface StatusBarOptions {
  /** "dark" shows dark icons, for light screens. */
  style?: 'light' | 'dark';
  visible?: boolean;
  drawBehind?: boolean;
  backgroundColor?: string;
}

export interface TopBarOptions {
  visible?: boolean;
  drawBehind?: boolean;
  animate?: boolean;
  noBorder?: boolean;
  elevation?: number;
  background?: {color?: string; translucent?: boolean; blur?: boolean};
  title?: TitleOptions;
  /** When absent, a pushed screen has a back button. With an empty list it has none. */
  leftButtons?: ButtonOptions[];
  rightButtons?: ButtonOptions[];
  largeTitle?: {visible?: boolean};
  scrollEdgeAppearance?: {active?: boolean; noBorder?: boolean};
}

export interface TitleOptions {
  text?: string;
  subtitle?: string;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
  component?: BarComponent & {alignment?: 'center' | 'fill' | 'left'};
}

/** Rendered in a top bar, with its `passProps` and the `componentId` of the bar's screen. */
export interface BarComponent {
  name: string;
  id?: string;
  passProps?: object;
}

export interface ButtonOptions {
  id: string;
  text?: string;
  icon?: string;
  component?: BarComponent;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
  enabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

export interface BottomTabsOptions {
  visible?: boolean;
  drawBehind?: boolean;
  currentTabIndex?: number;
  /** The id of any screen in the tab. */
  currentTabId?: string;
  tabsAttachMode?: 'onSwitchToTab';
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  shadow?: {color?: string; radius?: number; opacity?: number};
}

export interface BottomTabOptions {
  text?: string;
  icon?: string;
  /** Empty for no badge. */
  badge?: string;
  badgeColor?: string;
  iconColor?: string;
  selectedIconColor?: string;
  textColor?: string;
  selectedTextColor?: string;
  fontFamily?: string;
  fontSize?: number;
  testID?: string;
}

export type AnimatedOperation = 'push' | 'pop' | 'setRoot' | 'setStackRoot' | 'showModal' | 'dismissModal';

/** Screens fade, or slide if `translationX` is set. With a duration of 0 there is no transition. */
export interface TransitionOptions {
  enabled?: boolean;
  waitForRender?: boolean;
  alpha?: {from: number; to: number; duration: number};
  translationX?: {from: number; to: number; duration: number};
}

export interface NavigationEvents {
  /** The app's window was created. Those who subscribe later get this event, too. */
  launched: undefined;
  /** The screen is visible and its transition has ended. Emitted again each time the screen becomes visible. */
  appeared: ScreenEvent;
  disappeared: ScreenEvent;
  /** The screen has thrown an error during rendering. The member sees an error message and can try again. */
  failed: ScreenEvent & {error: unknown};
  buttonPressed: {componentId: string; buttonId: string};
  tabSelected: {selectedTabIndex: number; unselectedTabIndex: number};
  modalDismissed: ScreenEvent;
}

interface ScreenEvent {
  componentId: string;
  componentName: string;
}

/** A class component whose functions are called for the events of its screen. */
export interface BoundScreen {
  props: {componentId: string};
  componentDidAppear?(): void;
  componentDidDisappear?(): void;
  navigationButtonPressed?(event: {componentId: string; buttonId: string}): void;
}

export interface EventRegistry {
  subscribe<Name extends keyof NavigationEvents>(
    event: Name,
    listener: (payload: NavigationEvents[Name]) => void,
  ): () => void;
  bindComponent(screen: BoundScreen): () => void;
}

interface Measurements {
  topBarHeight: number;
  statusBarHeight: number;
  bottomTabsHeight: number;
}

/**
 * How a screen was opened, which decides how it closes. The first screen of the app or of a tab is a "root"; a "sheet"
 * is a modal below which the previous screen stays visible.
 */
export type Presentation = 'root' | 'pushed' | 'modal' | 'sheet' | 'overlay';

/**
 * Functions that open a screen resolve with its component id when its transition has ended, or when it can't be seen.
 * Functions that close a screen resolve when it is gone. They reject if no open screen has the id.
 */
export interface NavigationLayer {
  registerComponent(name: string, load: LoadComponent): void;
  /** `register` is called when a screen with an unknown name is opened for the first time. */
  registerLater(register: () => Promise<void>): void;
  /** Loads the modules of screens that will probably be opened next, so that they open without a delay. */
  prepare(...names: string[]): void;
  setDefaultOptions(options: Options): void;

  /** Overlays stay. */
  setRoot(layout: {root: Layout}): Promise<string>;
  push(componentId: string, layout: OneScreen): Promise<string>;
  pop(componentId: string, options?: Options): Promise<void>;
  popTo(componentId: string, options?: Options): Promise<void>;
  popToRoot(componentId: string, options?: Options): Promise<void>;
  setStackRoot(componentId: string, layout: OneScreen | OneScreen[]): Promise<string>;
  showModal(layout: Layout): Promise<string>;
  dismissModal(componentId: string, options?: Options): Promise<void>;
  dismissAllModals(options?: Options): Promise<void>;
  showOverlay(layout: OneScreen): Promise<string>;
  dismissOverlay(componentId: string): Promise<void>;
  /** Closes all overlays that block touches, except for those with the given names. Notices stay. */
  dismissSheets(except?: string[]): Promise<void>;
  isSheetTypedIn(): boolean;

  /** Does nothing if the id isn't open. */
  mergeOptions(componentId: string, options: Options): void;
  updateProps(componentId: string, props: object): void;

  presentationOf(componentId: string): Presentation | undefined;
  /** False for a screen that is closed, and for one in a tab that the member has left. */
  isInReach(componentId: string): boolean;
  events(): EventRegistry;
  constants(): Promise<Measurements>;
}

/** A component may have static options, which apply from its first frame. */
// biome-ignore lint/suspicious/noExplicitAny: components with all kinds of props are in one register
export type RegisteredComponent = ComponentType<any> & {options?: Options | ((props: object) => Options)};

/**
 * Resolves with null when there is nothing to show. Then an overlay doesn't open, and a top bar shows its plain title
 * or no button.
 */
export type LoadComponent = () => Promise<RegisteredComponent | null>;

/** For the component that `startNavigation` receives. It is shown in place of a failed screen. */
export interface FailureProps {
  /** True if another screen is visible below this one. */
  isSheet: boolean;
  onRetry(): void;
  /** Undefined if there is no screen to go back to. */
  onBack?(): void;
}

export interface IconProps {
  name: string;
  color: string;
  size: number;
}
