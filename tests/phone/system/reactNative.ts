/*
 * Answers the calls that React Native makes to its Android modules. Facts about the device are
 * fixed values, while actions that leave the app, such as opening a URL, sharing or going to the
 * home screen, are added to `phone.opened`. Work that is put off goes through the engine, and
 * reported errors that matter end up in `phone.faults`. Layout and the status bar are tied to
 * `phone.window`.
 */
import type {Phone} from '../Phone';
import {BARS, WINDOW} from '../window/measures';

const nothing = () => {};

/**
 * The density has to fit the scale: 480 dpi is three times Android's baseline of 160. Window and
 * screen share this object, so the app sees them as equally large.
 */
const display = {...WINDOW, scale: 3, fontScale: 1, densityDpi: 480};

const MAX_PIXELS = 2048;

/** Android halves the size of a large image until it can show it, and reports this smaller size. */
function displayed({width, height}: {width: number; height: number}) {
  // For 5000 by 3000 pixels, the share grows to 2 and then 4, as 2500 is still too large, and the
  // result is 1250 by 750. Rounding up keeps a thin image at one pixel or more: 3000 by 1 becomes
  // 1500 by 1.
  let share = 1;
  while (Math.max(width, height) / share > MAX_PIXELS) share *= 2;
  return {width: Math.ceil(width / share), height: Math.ceil(height / share)};
}

export const reactNative = (phone: Phone) => ({
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      isDisableAnimations: false,
      reactNativeVersion: {major: 0, minor: 85, patch: 3},
      Version: 35,
      Release: '15',
      Serial: '',
      Fingerprint: '',
      Model: 'Phone',
      Brand: 'Phone',
      Manufacturer: 'Phone',
      uiMode: 'normal',
    }),
    getAndroidID: () => 'phone',
  },
  SourceCode: {getConstants: () => ({scriptURL: 'file:///app.js'})},
  DeviceInfo: {getConstants: () => ({isEdgeToEdge: true, Dimensions: {window: display, screen: display}})},
  ReactNativeFeatureFlagsCxx: {},
  NativeReactNativeFeatureFlagsCxx: {},
  NativeMicrotasksCxx: {queueMicrotask: (run: () => void) => queueMicrotask(() => phone.engine.enter(run))},
  NativeIdleCallbacksCxx: {
    // Uses the engine's timer, whose id is returned so that `cancelIdleCallback` can clear it. The
    // time remaining stays at 50 however long the callback runs, so a loop that waits for it to
    // run out has to end for another reason.
    requestIdleCallback: (run: (deadline: object) => void) =>
      phone.engine.globals.setTimeout(() => run({didTimeout: false, timeRemaining: () => 50}), 1),
    cancelIdleCallback: (id: number) => phone.engine.globals.clearTimeout(id),
  },
  NativeDOMCxx: phone.window.dom,
  ExceptionsManager: {
    // An error counts as a fault if it is fatal or comes from rendering. Other reports are
    // dropped. The raw stack is added if there is one.
    reportException: ({message, isFatal, componentStack, extraData}: ReportedError) => {
      if (isFatal || componentStack) phone.faults.push(`${message}\n${extraData?.rawStack ?? ''}`);
    },
    dismissRedbox: nothing,
  },
  NativeAnimatedModule: new Proxy({}, {get: () => nothing}),
  AppState: {
    // Both functions have to name the same state, since one gives the state at the start and the
    // other the current one.
    getConstants: () => ({initialAppState: 'active'}),
    getCurrentAppState: (tell: (state: object) => void) => tell({app_state: 'active'}),
  },
  Appearance: {getColorScheme: () => 'light', setColorScheme: nothing},
  AccessibilityInfo: {
    // These three answer through a callback, which is called before the function returns.
    isReduceMotionEnabled: (tell: (is: boolean) => void) => tell(false),
    isTouchExplorationEnabled: (tell: (is: boolean) => void) => tell(false),
    isAccessibilityServiceEnabled: (tell: (is: boolean) => void) => tell(false),
    announceForAccessibility: nothing,
    setAccessibilityFocus: nothing,
  },
  StatusBarManager: {
    getConstants: () => ({HEIGHT: BARS.top, DEFAULT_BACKGROUND_COLOR: 0}),
    setColor: nothing,
    setTranslucent: nothing,
    // Keeps the last style that the app has set, so it can be read from the window.
    setStyle: (style: string) => {
      phone.window.statusBarStyle = style;
    },
    setHidden: nothing,
  },
  I18nManager: {
    getConstants: () => ({isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US'}),
    allowRTL: nothing,
    forceRTL: nothing,
    swapLeftAndRightInRTL: nothing,
  },
  KeyboardObserver: {},
  SoundManager: {playTouchSound: nothing},
  Vibration: {getConstants: () => ({}), vibrate: nothing, vibrateByPattern: nothing, cancel: nothing},
  DeviceEventManager: {
    // Called when nothing in the app has handled the back button, which on Android leads out of
    // the app.
    invokeDefaultBackPressHandler: () => void phone.opened.push('the home screen'),
  },
  ImageLoader: {
    getConstants: () => ({}),
    // Gives the reduced size, whereas the image manipulator in the Expo modules starts from the
    // full one. An image 4096 pixels wide is thus reported as 2048 wide here.
    getSize: async (uri: string) => phone.engine.own(displayed(phone.sizeOf(uri))),
    getSizeWithHeaders: async (uri: string) => phone.engine.own(displayed(phone.sizeOf(uri))),
    prefetchImage: async () => true,
    queryCache: async () => phone.engine.own({}),
    abortRequest: nothing,
  },
  IntentAndroid: {
    // Null means that no link has started the app.
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async (url: string) => void phone.opened.push(url),
    openSettings: async () => void phone.opened.push('settings'),
    sendIntent: async () => {},
  },
  ShareModule: {
    getConstants: () => ({}),
    // Records the message alone and reports the share as completed, so the app never sees a
    // dismissed share sheet.
    share: async ({message}: {message?: string}) => {
      phone.opened.push(`share ${message}`);
      return phone.engine.own({action: 'sharedAction'});
    },
  },
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    shouldShowRequestPermissionRationale: async () => false,
    // The answer has one entry for each permission asked for, under the same name.
    requestMultiplePermissions: async (all: string[]) =>
      phone.engine.own(Object.fromEntries(all.map(each => [each, 'granted']))),
  },
});

interface ReportedError {
  message: string;
  isFatal: boolean;
  /**
   * Only errors during rendering have this stack. If an error boundary has caught the error, a part of the screen is
   * missing.
   */
  componentStack?: string;
  extraData?: {rawStack?: string};
}
