import type {Props, View} from './View';

/** A plain view with one of these props becomes a view of Android, too. */
const MARKS = [
  ...['nativeID', 'testID', 'accessible', 'focusable', 'screenReaderFocusable', 'accessibilityElementsHidden'],
  ...['accessibilityViewIsModal', 'removeClippedSubviews', 'elevation', 'outlineWidth', 'filter', 'boxShadow'],
  ...['transform', 'nativeBackgroundAndroid', 'nativeForegroundAndroid', 'renderToHardwareTextureAndroid'],
];

/** The same is true if one of these props has another value than this one. */
const USUAL: Props = {collapsable: true, opacity: 1, overflow: 'visible', importantForAccessibility: 'auto'};

const BORDER = /^border\w*Width$/;
const LISTENER = /^on(Click|Pointer|Responder|ShouldBlock|Touch|(Move|Start)ShouldSet)/;

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);

const isTransparent = (colour: unknown) => colour === undefined || (typeof colour === 'number' && colour >>> 24 === 0);

/** React Native creates no Android view for views that only lay out others. Touches go to the view behind them. */
const onlyLaysOut = ({name, parent, props}: View) =>
  name === 'RCTView' &&
  parent?.props.collapsableChildren !== false &&
  props.pointerEvents !== 'box-only' &&
  props.zIndex === undefined &&
  MARKS.every(mark => isEmpty(props[mark])) &&
  Object.entries(USUAL).every(([prop, usual]) => (props[prop] ?? usual) === usual) &&
  Object.keys(props).every(prop => !BORDER.test(prop) && !(LISTENER.test(prop) && props[prop])) &&
  [props.backgroundColor, props.shadowColor].every(isTransparent);

export const takesTouches = (view: View) => {
  const {pointerEvents, enabled, editable} = view.props;
  return pointerEvents !== 'box-none' && enabled !== false && editable !== false && !onlyLaysOut(view);
};
