import {useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';
import {listenToPage, showPageIn} from './sharedFrame';
import type {PersistentWebViewComponent} from './types';

export {persistentPage} from './sharedFrame';

export const PersistentWebView: PersistentWebViewComponent = ({scriptBefore, onMessage, style}) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => listenToPage({scriptBefore, onMessage}));
  useLayoutEffect(() => showPageIn(view.current as unknown as HTMLElement), []);
  return <View ref={view} style={style} />;
};
