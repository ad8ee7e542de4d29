type Page = Window &
  typeof globalThis & {eval(script: string): unknown; ReactNativeWebView?: {postMessage(data: string): void}};

export interface PageListener {
  scriptBefore?: string;
  onMessage?(data: string, address: string): void;
  /** The page makes room for another one, or for none. */
  onLeave?(): void;
}

/** On a computer the app lies within a drawn phone: its pages show no scroll bars, as it has none itself. */
export const RULES_WITHIN_A_FRAME = self === top ? '' : '*{scrollbar-width:none}';

function addRules({CSSStyleSheet, document}: Page) {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(RULES_WITHIN_A_FRAME);
  document.adoptedStyleSheets.push(sheet);
}

/** Reaches into the page of a frame; one of another origin is left alone. */
export function inPage(frame: HTMLIFrameElement | null, action: (page: Page) => void) {
  const page = frame?.contentWindow as Page | null | undefined;
  try {
    if (page?.document) action(page);
  } catch {}
}

/** Gives the page, and every page that follows it in the frame, its way to speak to the app before its scripts run. */
export function preparePage(frame: HTMLIFrameElement | null, listener: () => PageListener) {
  inPage(frame, page => {
    if (page.ReactNativeWebView) return;
    addRules(page);
    page.ReactNativeWebView = {postMessage: data => listener().onMessage?.(data, page.location.href)};
    const {scriptBefore} = listener();
    if (scriptBefore) page.eval(scriptBefore);
    page.addEventListener('pagehide', () => {
      // What it would still say is that its requests were cut off.
      Reflect.deleteProperty(page, 'ReactNativeWebView');
      listener().onLeave?.();
      setTimeout(() => preparePage(frame, listener));
    });
  });
}
