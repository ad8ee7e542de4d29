import {StatusBar} from 'react-native';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {useFrontOptions} from './useFrontOptions';

interface FrontStatusBarProps {
  layer?: Layer;
  overlay?: Screen;
}

/** The status bar follows the options of the front screen. An overlay only changes the options that it sets itself. */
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
