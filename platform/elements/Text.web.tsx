import {forwardRef, type ReactNode, useContext} from 'react';
import type {TextProps} from 'react-native';
import WholeText from 'react-native-web/dist/exports/Text/index';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import {useLocaleContext} from 'react-native-web/dist/modules/useLocale';
import {browserStyles, isPlain, plain} from './plain';

const isWords = (children: ReactNode): boolean =>
  Array.isArray(children) ? children.every(isWords) : typeof children !== 'object' || children === null;

/**
 * The bundler replaces `Text` of React Native Web with this component. Most texts only contain words, and render faster
 * as a plain element. All others still use the original.
 */
export default forwardRef(function Text(props: TextProps, ref) {
  const isInText = useContext(TextAncestorContext);
  const {direction} = useLocaleContext();
  if (isInText || !isPlain(props, ref) || !isWords(props.children)) return <WholeText {...props} ref={ref} />;

  const {numberOfLines = 0, selectable, style} = props;
  const own = {
    dir: 'auto',
    style: [
      numberOfLines > 1 && {WebkitLineClamp: numberOfLines},
      styles.text$raw,
      numberOfLines === 1 && styles.textOneLine,
      numberOfLines > 1 && styles.textMultiLine,
      style,
      selectable !== undefined && {userSelect: selectable ? 'text' : 'none'},
    ],
  };
  return plain('div', props, own, direction);
});

// The same styles as in React Native Web, so that both components share their CSS rules.
const styles = browserStyles({
  text$raw: {
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    color: 'black',
    display: 'inline',
    font: '14px System',
    listStyle: 'none',
    margin: 0,
    padding: 0,
    position: 'relative',
    textAlign: 'start',
    textDecoration: 'none',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  },
  textOneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  textMultiLine: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
});
