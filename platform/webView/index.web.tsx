import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {WebPage, WebViewComponent} from './types';

type Page = Window & {eval(script: string): unknown; ReactNativeWebView?: {postMessage(data: string): void}};

/** Without scripts the page may still open links, each in a tab of its own. */
const NO_SCRIPTS = 'allow-same-origin allow-popups allow-popups-to-escape-sandbox';

const contentOf = (source: WebPage) =>
  'html' in source ? {srcDoc: `<base target="_blank">${source.html}`} : {src: source.uri};

export const WebView: WebViewComponent = ({
  ref,
  title,
  source,
  scriptBefore,
  scriptAfter,
  hasScripts = true,
  onMessage,
  onLoad,
  style,
  testID,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const listener = useRef(onMessage); // the page keeps speaking to the one that it was given
  useEffect(() => {
    listener.current = onMessage;
  });

  /** Whatever runs in the page; one of another origin is left alone. */
  const inPage = (action: (page: Page) => void) => {
    const page = frame.current?.contentWindow as Page | null | undefined;
    try {
      if (hasScripts && page?.document) action(page);
    } catch {}
  };

  const prepare = () =>
    inPage(page => {
      if (page.ReactNativeWebView) return;
      page.ReactNativeWebView = {postMessage: data => listener.current?.(data)};
      if (scriptBefore) page.eval(scriptBefore);
      page.addEventListener('pagehide', () => setTimeout(prepare)); // the frame's next page
    });

  useImperativeHandle(ref, () => ({
    injectJavaScript: script => inPage(page => page.eval(script)),
    reload: () => inPage(page => page.location.reload()),
  }));

  return (
    <iframe
      ref={element => {
        frame.current = element;
        prepare();
      }}
      title={title}
      {...contentOf(source)}
      sandbox={hasScripts ? undefined : NO_SCRIPTS}
      onLoad={() => {
        prepare();
        inPage(page => scriptAfter && page.eval(scriptAfter));
        onLoad?.();
      }}
      style={{border: 0, width: '100%', height: '100%', ...(StyleSheet.flatten(style) as object)}}
      data-testid={testID}
    />
  );
};
