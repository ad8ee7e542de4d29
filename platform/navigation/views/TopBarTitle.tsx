/*
 * Draws the middle of the top bar, from a component that may still have to be loaded or from plain
 * text.
 */
import {createElement} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {Screen} from '@/platform/navigation/tree/Screen';
import type {TitleOptions} from '@/platform/navigation/types';
import {AT_REST} from './look';
import {usePart} from './usePart';

/** The title's component. If it has nothing to show, the title's text or the name of the tab. */
export function TopBarTitle({screen, title = {}}: {screen: Screen; title?: TitleOptions}) {
  const {component, text, subtitle, color, fontSize, fontFamily} = title;
  // Also called without a component, because a hook has to run in each render.
  const part = usePart(component?.name);
  // `undefined` means that there is no component yet, so the text doesn't flash up before it.
  // `null` goes on to the text.
  if (component && part === undefined) return null;
  if (part) return createElement(part, {componentId: screen.id, ...component?.passProps});

  // Read without a subscription. The top bar subscribes to the same options and renders the title
  // again. An empty `text` is kept and shows no title.
  const words = text ?? screen.options.get().bottomTab?.text;
  return words ? (
    <>
      <Text accessibilityRole="header" numberOfLines={1} style={[styles.text, {color, fontSize, fontFamily}]}>
        {words}
      </Text>
      {subtitle ? <Text style={[styles.text, styles.subtitle, {fontFamily}]}>{subtitle}</Text> : null}
    </>
  ) : null;
}

const styles = StyleSheet.create({
  text: {textAlign: 'center'},
  subtitle: {fontSize: 14, color: AT_REST},
});
