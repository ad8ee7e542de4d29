import {Colors} from '@/constants/Colors';
import {Log} from '@/core/Log';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {IS_ANDROID} from '@/platform/device';
import {dismissKeyboard} from '@/platform/keyboard';
import {Navigation} from '@/platform/navigation';
import type {OneScreen, Options, StackLayout, StatusBarOptions} from '@/platform/navigation/types';
import type {PassProps, RouteName, ScreenLayout} from './ScreenProps';

type LightBox<Name extends RouteName> = {
  screen: Name;
  style: {tapBackgroundToDismiss?: boolean; backgroundBlur?: string; backgroundColor?: string};
  statusBar?: StatusBarOptions;
  /** Only used in the log. */
  component?: string;
} & PassProps<Name>;

export interface LightBoxAnimations {
  animateIn?: string;
  animateOut?: string;
}

export interface InAppNotificationLayout {
  screen: string;
  /** `statusBar` applies while the notification is shown. */
  passProps?: {statusBar?: StatusBarOptions; [prop: string]: unknown};
  dismissWithSwipe?: boolean;
}

/** The one way in which the app opens and closes screens. Fast repeated taps open a screen once and close it once. */
export class NavigationAdapter {
  static readonly ORDER = {
    _PUSH_AND_DISMISS: 'pushAndDismiss',
    _PUSH: 'push',
    _LIGHT_BOX: 'showLightBox',
    _SHOW_IN_APP_NOTIFICATION: 'showInAppNotification',
    _START_SINGLE_APP: 'startSingleScreenApp',
    _START_TAB_BASED_APP: 'startTabBasedApp',
    _MODAL: 'showModal',
    _DISMISS_MODAL: 'dismissModal',
    _DISMISS_OVERLAY: 'dismissOverlay',
    _POP: 'pop',
  } as const;

  static _openScreenName = '';
  /** The id of the screen `_openScreenName`. Empty until its opening transition has ended. */
  static _openComponentId = '';
  private static _openTimer?: ReturnType<typeof setTimeout>;
  static _closeComponentId = '';

  static async showModal(layout: {stack: StackLayout & {children: {component: ScreenLayout}[]}}): Promise<void> {
    const {name} = layout.stack.children[0].component;
    Log.log(`showModal ${name}`);
    await NavigationAdapter._openScreen(() => Navigation.showModal(layout), name);
  }

  static async push(componentId: string, layout: {component: ScreenLayout}, beforePush?: () => void): Promise<boolean> {
    const {name} = layout.component;
    Log.log(`push ${componentId} ${name}`);
    return NavigationAdapter._openScreen(() => {
      beforePush?.();
      return Navigation.push(componentId, layout);
    }, name);
  }

  static async showOverlay(layout: {component: ScreenLayout}): Promise<boolean> {
    const {name} = layout.component;
    Log.log(`showOverlay ${name}`);
    return NavigationAdapter._openScreen(() => Navigation.showOverlay(layout), name);
  }

  static async showLightBox<Name extends RouteName>(
    {screen, passProps, style, statusBar, component}: LightBox<Name>,
    animations?: LightBoxAnimations,
    interceptTouchOutside = true,
  ): Promise<boolean> {
    return NavigationAdapter._openScreen(() => {
      Log.log(`showLightBox old${component || screen}`);
      const props = {...passProps, tapBackgroundToDismiss: style.tapBackgroundToDismiss, animations};
      return Navigation.showOverlay(overlayOf(screen, props, {interceptTouchOutside}, statusBar));
    }, screen);
  }

  /** Two different notifications may be shown within a second, so this doesn't block repeated calls. */
  static showInappNotification({screen, passProps = {}}: InAppNotificationLayout): Promise<string> {
    return Navigation.showOverlay(overlayOf(screen, passProps, {interceptTouchOutside: false}, passProps.statusBar));
  }

  static pop(componentId: string): void {
    NavigationAdapter._closeUnawaited(() => Navigation.pop(componentId), componentId, 'pop');
  }

  static async asyncDismissModal(componentId: string, source?: string): Promise<boolean> {
    Log.log('LAYERS_BUG NavigationAdapter.asyncDismissModal component and source are-', componentId, source);
    return NavigationAdapter._closeScreen(() => Navigation.dismissModal(componentId), componentId, 'asyncDismissModal');
  }

  static dismissModal(componentId: string, source?: string): void {
    Log.log('LAYERS_BUG NavigationAdapter.DismissModal component and source are-', componentId, source);
    NavigationAdapter._closeUnawaited(() => Navigation.dismissModal(componentId), componentId, 'dismissModal');
  }

  static async dismissAllModals(tag: string, source?: string): Promise<void> {
    Log.log('LAYERS_BUG NavigationAdapter.dismissAllModals component and source are-', tag, source);
    await Navigation.dismissAllModals();
  }

  static dismissOverlay(componentId: string): void {
    NavigationAdapter._closeUnawaited(() => Navigation.dismissOverlay(componentId), componentId, 'dismissOverlay');
  }

  /** Whether the route was opened last, less than a second ago, and its screen is still open: this is a double tap. */
  static _isRepeated(name: string): boolean {
    const {_openScreenName: last, _openComponentId: id} = NavigationAdapter;
    if (!last || (id && !Navigation.presentationOf(id))) return false;
    return last === name || (last === PrivateRoutes.Inquiry && name === PrivateRoutes.Project);
  }

  /** Lets a screen that has just opened open its own route again. Without this it would count as a double tap. */
  static handOver(componentId: string) {
    if (NavigationAdapter._openComponentId === componentId) NavigationAdapter._openScreenName = '';
  }

  /** Opens a screen and returns true. Does nothing and returns false after a double tap. */
  static async _openScreen(open: () => Promise<string>, name: string): Promise<boolean> {
    NavigationAdapter._closeComponentId = '';
    if (IS_ANDROID) dismissKeyboard();
    if (NavigationAdapter._isRepeated(name)) return false;

    clearTimeout(NavigationAdapter._openTimer);
    NavigationAdapter._openScreenName = name;
    NavigationAdapter._openComponentId = '';
    try {
      const id = await open();
      if (NavigationAdapter._openScreenName === name) NavigationAdapter._openComponentId = id;
    } catch (error) {
      if (NavigationAdapter._openScreenName === name) NavigationAdapter._openScreenName = '';
      throw error;
    }
    NavigationAdapter._openTimer = setTimeout(() => {
      NavigationAdapter._openScreenName = '';
    }, 1000);
    return true;
  }

  /** Closes a screen and returns true. Does nothing and returns false if the same screen was closed last. */
  static async _closeScreen(close: () => Promise<void>, componentId: string, kind: string): Promise<boolean> {
    if (IS_ANDROID) dismissKeyboard();
    if ((componentId || '') === NavigationAdapter._closeComponentId) {
      Log.log(`_closeComponentId false ${NavigationAdapter._closeComponentId} ${kind} ${componentId}`);
      return false;
    }

    NavigationAdapter._closeComponentId = componentId;
    Log.log(`_closeComponentId true ${componentId} ${kind} ${componentId}`);
    try {
      await close();
    } catch (error) {
      if (NavigationAdapter._closeComponentId === componentId) NavigationAdapter._closeComponentId = '';
      throw error;
    }
    return true;
  }

  private static _closeUnawaited(close: () => Promise<void>, componentId: string, kind: string) {
    NavigationAdapter._closeScreen(close, componentId, kind).catch(error =>
      Log.log(`${kind} of ${componentId} failed`, error),
    );
  }
}

const overlayOf = (
  name: string,
  passProps: object,
  overlay: Options['overlay'],
  statusBar?: StatusBarOptions,
): OneScreen => ({
  component: {
    name,
    passProps,
    options: {layout: {componentBackgroundColor: Colors._TRANSPARENT, orientation: ['portrait']}, overlay, statusBar},
  },
});
