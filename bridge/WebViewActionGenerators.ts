export const GENERATORS = {
  _DEFAULT: 'default',
  _ACTION_WITH_RESPONSE: 'actionWithResponse',
  _NATIVE: 'native',
  _FORCED: 'forced',
  _UNWRAPPED: 'unwrapped',
} as const;

type Kind = (typeof GENERATORS)[keyof typeof GENERATORS];

type NativeAction = {action: {eventName: string; eventData?: object}; type: typeof GENERATORS._NATIVE};

/** `actionsFactory` turns it into a script. */
export type WebViewAction = NativeAction | {action: string; type: Exclude<Kind, typeof GENERATORS._NATIVE>};

/** A screen with this action shows the hosted page as it is, without sending a command. */
export const DO_NOTHING = 'do.nothing';

/** Values such as `undefined`, `null`, 0 and '' become an empty text. */
export const stringify = (value: unknown) => (value ? JSON.stringify(value).replaceAll("'", "\\'") : '');

export const callOf = (method: string, ...args: unknown[]) => `${method}(${args.map(stringify).join(',')})`;

/** JSON doesn't escape two line separators that end a string in older browsers. */
export const literal = (text: string) =>
  JSON.stringify(text).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');

/** The script tries again every 500 ms until the service exists, and reports errors. */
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

/** Makes the page post the text back to the app, even if the web application hasn't started. */
const forced = (text: string) => `(function force() {
  if (window && window.ReactNativeWebView) window.ReactNativeWebView.postMessage(${literal(text)});
})();`;

export const WebViewActionGenerators = {
  defaultAction: ({action}: {action: string}): WebViewAction => ({action, type: GENERATORS._DEFAULT}),

  /** The page reports when its view has loaded. */
  actionWithResponse: ({action}: {action: string}): WebViewAction => ({
    action,
    type: GENERATORS._ACTION_WITH_RESPONSE,
  }),

  nativeAction: (action: NativeAction['action']): NativeAction => ({action, type: GENERATORS._NATIVE}),

  /** Must not contain single quotes or backslashes: `actionsFactory` puts the action into a quoted string. */
  unwrappedAction: ({action}: {action: string}): WebViewAction => ({action, type: GENERATORS._UNWRAPPED}),

  forcedAction: (action: string): WebViewAction => ({action, type: GENERATORS._FORCED}),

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
