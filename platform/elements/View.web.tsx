import {forwardRef, useContext} from 'react';
import type {ViewProps} from 'react-native';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import WholeView from 'react-native-web/dist/exports/View/index';
import {useLocaleContext} from 'react-native-web/dist/modules/useLocale';
import {browserStyles, isPlain, plain} from './plain';

/**
 * The bundler replaces `View` of React Native Web with this component. The original calls many hooks, for touches and
 * measuring among others. Most views only contain other views, and render faster as a plain element. Without this `View`
 * and `Text`, the project list appears about 20% later after a restart (`npm run bench -- list`). Check this after each
 * update of React Native Web, because both import modules from inside that package.
 */
export default forwardRef(function View(props: ViewProps, ref) {
  const isInText = useContext(TextAncestorContext);
  const {direction} = useLocaleContext();
  if (!isPlain(props, ref)) return <WholeView {...props} ref={ref} />;
  return plain('div', props, {style: [styles.view$raw, isInText && styles.inline, props.style]}, direction);
});

// The same styles as in React Native Web, so that both components share their CSS rules.
const styles = browserStyles({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  },
  inline: {display: 'inline-flex'},
});
