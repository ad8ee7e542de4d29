import {createElement} from 'react';
import {StyleSheet, Text} from 'react-native';
import {usePart} from './BarPart';
import type {Screen} from './nodes';
import type {TitleOptions} from './types';

/** The title's component; or, where there is none to draw, its text or the name of the tab. */
export function TopBarTitle({screen, title = {}}: {screen: Screen; title?: TitleOptions}) {
  const {component, text, color, fontSize, fontFamily} = title;
  const part = usePart(component?.name);
  if (component && part === undefined) return null;
  if (part) return createElement(part, {componentId: screen.id, ...component?.passProps});

  return (
    <Text accessibilityRole="header" numberOfLines={1} style={[styles.text, {color, fontSize, fontFamily}]}>
      {text ?? screen.options.get().bottomTab?.text}
    </Text>
  );
}

const styles = StyleSheet.create({text: {textAlign: 'center'}});
