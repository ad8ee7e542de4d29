/*
 * Renders an empty view that lends its element to the shared page, so the page can outlive this
 * component.
 */
import {type RefObject, useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';
import {showPageIn, takePageFrom} from './sharedFrame';
import type {PersistentWebViewComponent} from './types';

export {persistentPage} from './sharedFrame';

const elementOf = (view: RefObject<View | null>) => view.current as unknown as HTMLElement;

export const PersistentWebView: PersistentWebViewComponent = ({scriptBefore, onMessage, style}) => {
  const view = useRef<View>(null);
  // Runs after each render, so that the page gets the newest `scriptBefore` and `onMessage`.
  useLayoutEffect(() => showPageIn(elementOf(view), {scriptBefore, onMessage}));
  useLayoutEffect(() => {
    // Kept for the cleanup, which must pass the same element that was registered.
    const element = elementOf(view);
    return () => takePageFrom(element);
  }, []);
  return <View ref={view} style={style} />;
};
