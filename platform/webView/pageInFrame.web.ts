type Page = Window &
  typeof globalThis & {eval(script: string): unknown; ReactNativeWebView?: {postMessage(data: string): void}};

export interface PageListener {
  scriptBefore?: string;
  onMessage?(data: string, address: string): void;
  onLeave?(): void;
}

/**
 * On a computer, the app is shown in the frame of a phone, without scroll bars. The pages within the app must not have
 * any either.
 */
export const RULES_WITHIN_A_FRAME = self === top ? '' : '*{scrollbar-width:none}';

function addRules({CSSStyleSheet, document}: Page) {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(RULES_WITHIN_A_FRAME);
  document.adoptedStyleSheets.push(sheet);
}

/** Browsers deny access to pages of other origins, and then nothing happens. */
export function inPage(frame: HTMLIFrameElement | null, action: (page: Page) => void) {
  const page = frame?.contentWindow as Page | null | undefined;
  try {
    if (page?.document) action(page);
  } catch {}
}

/** Adds `ReactNativeWebView` before the page's scripts run, also to each page that follows in the iframe. */
export function preparePage(frame: HTMLIFrameElement | null, listener: () => PageListener) {
  inPage(frame, page => {
    if (page.ReactNativeWebView) return;
    addRules(page);
    page.ReactNativeWebView = {postMessage: data => listener().onMessage?.(data, page.location.href)};
    const {scriptBefore} = listener();
    if (scriptBefore) page.eval(scriptBefore);
    page.addEventListener('pagehide', () => {
      // From now on, the page could only report that its requests were aborted.
      Reflect.deleteProperty(page, 'ReactNativeWebView');
      listener().onLeave?.();
      setTimeout(() => preparePage(frame, listener));
    });
  });
}
