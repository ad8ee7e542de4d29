type Handler = () => boolean | null | undefined;

let handlers: Handler[] = [];
let isEscape = false;

/** Fills the gap that react-native-web leaves; the bundler puts it in the place of the library's own. */
const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    const subscription: Handler = () => handler(); // the same function may subscribe twice
    handlers = [...handlers, subscription];
    return {
      remove() {
        handlers = handlers.filter(other => other !== subscription);
      },
    };
  },
  /** A page cannot close itself; going back leaves it. Escape only closes what lies on it. */
  exitApp() {
    if (!isEscape) history.back();
  },
};

export default BackHandler;

/** Asks the newest first. False: nobody has taken the press. */
export const pressBack = () => [...handlers].reverse().some(handler => handler());

export function pressEscape() {
  isEscape = true;
  pressBack();
  isEscape = false;
}
