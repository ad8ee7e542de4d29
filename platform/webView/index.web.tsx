import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {inPage, preparePage} from './pageInFrame';
import type {WebPage, WebViewComponent} from './types';

/** A page without scripts is nobody's, and may still open links, each in a tab of its own. */
const NO_SCRIPTS = 'allow-popups allow-popups-to-escape-sandbox';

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
  const listener = useRef({scriptBefore, onMessage}); // the page keeps the way to speak that it was given
  useEffect(() => {
    listener.current = {scriptBefore, onMessage};
  });

  const prepare = () => {
    if (hasScripts) preparePage(frame.current, () => listener.current);
  };

  useImperativeHandle(ref, () => ({
    injectJavaScript: script => inPage(frame.current, page => page.eval(script)),
    reload: () => inPage(frame.current, page => page.location.reload()),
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
        if (hasScripts && scriptAfter) inPage(frame.current, page => page.eval(scriptAfter));
        onLoad?.();
      }}
      style={{border: 0, width: '100%', height: '100%', ...(StyleSheet.flatten(style) as object)}}
      data-testid={testID}
    />
  );
};
