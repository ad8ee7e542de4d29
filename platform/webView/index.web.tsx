/*
 * Shows a web page or an HTML text in an iframe, with the `ReactNativeWebView.postMessage` that
 * such content calls to reach the app. A page with a URL gets this function through its window,
 * which the browser only permits within the app's own origin. An HTML text is sandboxed without an
 * origin, so a small script in it posts to the parent window instead, where an effect hands the
 * data to `onMessage`. Both ways read the current props from one ref.
 */
import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {inPage, preparePage, RULES_WITHIN_A_FRAME} from './pageInFrame';
import type {WebPage, WebViewComponent} from './types';

/** Sandboxed pages have no access to the app. They may still open links, each in a new tab. */
const LINKS = 'allow-popups allow-popups-to-escape-sandbox';
const BRIDGE = `<script>ReactNativeWebView = {postMessage: data => parent.postMessage(data, '*')}</script>`;

/** The app's font rules, which a page in an iframe doesn't have. */
const fontRules = () =>
  [...document.styleSheets]
    .flatMap(({cssRules}) => [...cssRules])
    .filter(rule => rule instanceof CSSFontFaceRule)
    .map(({cssText}) => cssText)
    .join('');

function contentOf(source: WebPage, hasScripts: boolean) {
  // With scripts, the page gets no sandbox, because `preparePage` must reach into its window.
  if ('uri' in source) return {src: source.uri, sandbox: hasScripts ? undefined : LINKS};
  // The bridge stands before the text's own HTML, so that scripts in there already find
  // `ReactNativeWebView`.
  const srcDoc = `<!doctype html><base target="_blank"><style>${fontRules()}${RULES_WITHIN_A_FRAME}</style>${hasScripts ? BRIDGE : ''}${source.html}`;
  return {srcDoc, sandbox: hasScripts ? `allow-scripts ${LINKS}` : LINKS};
}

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
  const isText = 'html' in source;
  const frame = useRef<HTMLIFrameElement>(null);
  // The page keeps the first function that it gets, so this function must read the current props.
  const listener = useRef({scriptBefore, onMessage});
  useEffect(() => {
    listener.current = {scriptBefore, onMessage};
  });

  useEffect(() => {
    const onPost = ({source: sender, data}: MessageEvent) => {
      // Other windows can post messages here too, so only strings from this iframe's current
      // window count.
      if (sender === frame.current?.contentWindow && typeof data === 'string') {
        listener.current.onMessage?.(data, 'about:srcdoc');
      }
    };
    if (!isText) return;
    addEventListener('message', onPost);
    return () => removeEventListener('message', onPost);
  }, [isText]);

  const prepare = () => {
    if (hasScripts && !isText) preparePage(frame.current, () => listener.current);
  };

  useImperativeHandle(ref, () => ({
    injectJavaScript: script => inPage(frame.current, page => page.eval(script)),
    reload: () => inPage(frame.current, page => page.location.reload()),
  }));

  return (
    <iframe
      ref={element => {
        frame.current = element;
        // Runs before the load event if the window is already accessible. The call in `onLoad`
        // covers the other cases, and does nothing to a page that is already prepared.
        prepare();
      }}
      title={title}
      {...contentOf(source, hasScripts)}
      onLoad={() => {
        prepare();
        if (hasScripts && scriptAfter) inPage(frame.current, page => page.eval(scriptAfter));
        onLoad?.();
      }}
      style={{border: 0, width: '100%', height: '100%', ...(StyleSheet.flatten(style) as object)}}
      data-testid={testID}
    />
  );
};
