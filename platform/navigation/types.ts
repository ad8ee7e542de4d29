import type {ComponentType} from 'react';

/** A screen, sheet, overlay or part of a top bar, opened by the name under which it was registered. */
export interface ComponentLayout {
  name: string;
  /** Counted when absent. The screen receives it as `componentId`. */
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

/** Merged deeply, lists replaced, in this order: defaults, tabs, stack, static, layout, `mergeOptions`. */
export interface Options {
  layout?: {
    backgroundColor?: string;
    /** Wins over `backgroundColor`. */
    componentBackgroundColor?: string;
    orientation?: string[];
  };
  window?: {backgroundColor?: string};
  statusBar?: StatusBarOptions;
  topBar?: TopBarOptions;
  bottomTabs?: BottomTabsOptions;
  bottomTab?: BottomTabOptions;
  overlay?: {
    /** Nothing below the overlay can be reached while it is there. On unless false. */
    interceptTouchOutside?: boolean;
    handleKeyboardEvents?: boolean;
  };
  modalPresentationStyle?: ModalPresentationStyle;
  animations?: Partial<Record<AnimatedOperation, TransitionOptions>>;
  /** The swipe back of iPhones. */
  popGesture?: boolean;
}

/** The two "over" kinds leave the screen below in sight. */
export type ModalPresentationStyle = 'fullScreen' | 'pageSheet' | 'overCurrentContext' | 'overFullScreen';

export interface StatusBarOptions {
  /** "dark" draws dark signs, for light screens. */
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
  /** Left absent, a pushed screen shows a back arrow; an empty list shows nothing. */
  leftButtons?: ButtonOptions[];
  rightButtons?: ButtonOptions[];
  largeTitle?: {visible?: boolean};
  scrollEdgeAppearance?: {active?: boolean; noBorder?: boolean};
}

export interface TitleOptions {
  text?: string;
  /** A second, smaller line. */
  subtitle?: string;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
  component?: BarComponent & {alignment?: 'center' | 'fill' | 'left'};
}

/** Drawn in a top bar with its `passProps` and the `componentId` of the screen below. */
export interface BarComponent {
  name: string;
  id?: string;
  passProps?: object;
}

export interface ButtonOptions {
  id: string;
  text?: string;
  /** Name of a drawing. */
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
  /** Name of a drawing. */
  icon?: string;
  /** Empty: none. */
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

/** A screen fades unless it is asked to slide. Zero milliseconds: no transition. */
export interface TransitionOptions {
  /** False: it is there at once. */
  enabled?: boolean;
  waitForRender?: boolean;
  alpha?: {from: number; to: number; duration: number};
  translationX?: {from: number; to: number; duration: number};
}

/** What the layer tells the app. */
export interface NavigationEvents {
  /** The app's window was made. Remembered for late subscribers. */
  launched: undefined;
  /** The screen has come to rest in sight, again each time it comes back. */
  appeared: ScreenEvent;
  disappeared: ScreenEvent;
  /** It could not be drawn. The member sees so, and can try again. */
  failed: ScreenEvent & {error: unknown};
  buttonPressed: {componentId: string; buttonId: string};
  tabSelected: {selectedTabIndex: number; unselectedTabIndex: number};
  modalDismissed: ScreenEvent;
}

interface ScreenEvent {
  componentId: string;
  componentName: string;
}

/** A class screen that is told what happens to it. */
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
 * How a screen was opened, and so how it closes. The first screen of the app or of a tab is a "root"; a "sheet" is a
 * modal that leaves the screen below in sight.
 */
export type Presentation = 'root' | 'pushed' | 'modal' | 'sheet' | 'overlay';

/**
 * Opening resolves with the component id when the screen has come to rest, or when it cannot be seen;
 * closing resolves when the screen is gone. An id that no open screen has is refused.
 */
export interface NavigationLayer {
  registerComponent(name: string, load: LoadComponent): void;
  /** Registers the rest of the names when the first of them is opened. */
  registerLater(register: () => Promise<void>): void;
  /** Fetches what will probably be opened next, so that the first tap finds it. */
  prepare(...names: string[]): void;
  setDefaultOptions(options: Options): void;

  /** Takes the place of the old root and of its modals. Overlays stay. */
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
  /** All overlays that keep what lies below out of reach, but for those of the given names. Notices stay. */
  dismissSheets(except?: string[]): Promise<void>;
  /** Whether the member has typed anything into one of them. */
  isSheetTypedIn(): boolean;

  /** Changes a living screen, stack or tab bar. Does nothing when the id is not open. */
  mergeOptions(componentId: string, options: Options): void;
  updateProps(componentId: string, props: object): void;

  presentationOf(componentId: string): Presentation | undefined;
  /** False for a screen that is closed, and for one in a tab that the member has left. */
  isInReach(componentId: string): boolean;
  events(): EventRegistry;
  constants(): Promise<Measurements>;
}

/** Static options are known before the first frame. */
// biome-ignore lint/suspicious/noExplicitAny: screens of every kind of props stand in one register
export type RegisteredComponent = ComponentType<any> & {options?: Options | ((props: object) => Options)};

/** Null: there is nothing to draw. An overlay stays closed, a top bar shows the plain title or no button. */
export type LoadComponent = () => Promise<RegisteredComponent | null>;

/** What is drawn in place of a screen that could not be, handed over at the start. */
export interface FailureProps {
  /** The screen below stays in sight. */
  isSheet: boolean;
  onRetry(): void;
  /** Absent where there is nothing to go back to. */
  onBack?(): void;
}

/** What the drawing of icons, handed over at the start, is given. */
export interface IconProps {
  name: string;
  color: string;
  size: number;
}
