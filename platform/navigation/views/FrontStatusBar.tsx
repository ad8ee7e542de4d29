import {StatusBar} from 'react-native';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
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
