type Handler = () => boolean | null | undefined;

let handlers: Handler[] = [];
let isEscape = false;

/** `BackHandler` of React Native Web does nothing, so the bundler replaces it with this one. */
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
  /** A page can't close itself, so this goes back in the browser's history. Escape never leaves the page. */
  exitApp() {
    if (!isEscape) history.back();
  },
};

export default BackHandler;

/** The newest first. Returns false if no handler has handled the press. */
export const pressBack = () => [...handlers].reverse().some(handler => handler());

export function pressEscape() {
  isEscape = true;
  pressBack();
  isEscape = false;
}
