import {StatusBar} from 'react-native';
import type {Layer, Screen} from './nodes';
import {useFrontOptions} from './useFrontOptions';

interface FrontStatusBarProps {
  layer?: Layer;
  overlay?: Screen;
}

/** Follows the screen in front; an overlay changes only what it names itself. */
export function FrontStatusBar({layer, overlay}: FrontStatusBarProps) {
  const {statusBar} = useFrontOptions(layer);
  const {style, visible, backgroundColor} = {...statusBar, ...overlay?.own.statusBar};
  return (
    <StatusBar
      animated
      barStyle={style === 'light' ? 'light-content' : 'dark-content'}
      hidden={visible === false}
      backgroundColor={backgroundColor}
    />
  );
}
