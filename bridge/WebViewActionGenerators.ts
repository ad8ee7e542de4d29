export const GENERATORS = {
  _DEFAULT: 'default',
  _ACTION_WITH_RESPONSE: 'actionWithResponse',
  _NATIVE: 'native',
  _FORCED: 'forced',
  _UNWRAPPED: 'unwrapped',
} as const;

type Kind = (typeof GENERATORS)[keyof typeof GENERATORS];

type NativeAction = {action: {eventName: string; eventData?: object}; type: typeof GENERATORS._NATIVE};

/** What the hosted page is to do. It becomes a script when it is injected. */
export type WebViewAction = NativeAction | {action: string; type: Exclude<Kind, typeof GENERATORS._NATIVE>};

/** Given as a screen's page action: the page stays as it is. */
export const DO_NOTHING = 'do.nothing';

/** An argument of a call. What is not set leaves its place empty. */
export const stringify = (value: unknown) => (value ? JSON.stringify(value).replaceAll("'", "\\'") : '');

export const callOf = (method: string, ...args: unknown[]) => `${method}(${args.map(stringify).join(',')})`;

/** A text as a script writes it down. */
export const literal = (text: string) =>
  JSON.stringify(text).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');

/** Calls the page's service, again and again until it is there. What goes wrong is told, not lost. */
const callService = (call: string, andThen = '') => `(function mobileCall() {
  try {
    if ($('body') && $('body').injector && $('body').injector()) {
      $('body').injector().get('MobileAppService').${call};
      ${andThen}
    } else {
      setTimeout(mobileCall, 500);
    }
  } catch (error) {
    var errorString = '_MOBILE_3054_defaultGenerator: ' + JSON.stringify(error, Object.getOwnPropertyNames(error));
    if (window.TrackJS) window.TrackJS.track(errorString);
    else window.ReactNativeWebView.postMessage(
      JSON.stringify({eventName: '_MOBILE_3054', eventData: {errorString: errorString}})
    );
    throw error;
  }
})();`;

const VIEW_LOADED = "setTimeout(function () { $('body').injector().get('MobileAppService').viewLoaded(); }, 250);";

/** The page posts the text by itself, whether its application has started or not. */
const forced = (text: string) => `(function force() {
  if (window && window.ReactNativeWebView) window.ReactNativeWebView.postMessage(${literal(text)});
})();`;

export const WebViewActionGenerators = {
  defaultAction: ({action}: {action: string}): WebViewAction => ({action, type: GENERATORS._DEFAULT}),

  /** The page tells when its view stands. */
  actionWithResponse: ({action}: {action: string}): WebViewAction => ({
    action,
    type: GENERATORS._ACTION_WITH_RESPONSE,
  }),

  nativeAction: (action: NativeAction['action']): NativeAction => ({action, type: GENERATORS._NATIVE}),

  /** Holds neither single quotes nor backslashes. */
  unwrappedAction: ({action}: {action: string}): WebViewAction => ({action, type: GENERATORS._UNWRAPPED}),

  forcedAction: (action: string): WebViewAction => ({action, type: GENERATORS._FORCED}),

  /** The script of an action. */
  actionsFactory({action, type}: WebViewAction) {
    switch (type) {
      case GENERATORS._NATIVE: {
        const {eventName, eventData} = action;
        return callService(`nativeEvent(${literal(JSON.stringify({eventName, eventData}))})`);
      }
      case GENERATORS._FORCED:
        return forced(action);
      case GENERATORS._UNWRAPPED:
        return `eval('${action}')`;
      case GENERATORS._ACTION_WITH_RESPONSE:
        return callService(action, VIEW_LOADED);
      default:
        return callService(action);
    }
  },
};
