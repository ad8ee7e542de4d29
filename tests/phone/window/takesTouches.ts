import type {Props, View} from './View';

/** With any of these, a plain view is more than a place for others. */
const MARKS = [
  ...['nativeID', 'testID', 'accessible', 'focusable', 'screenReaderFocusable', 'accessibilityElementsHidden'],
  ...['accessibilityViewIsModal', 'removeClippedSubviews', 'elevation', 'outlineWidth', 'filter', 'boxShadow'],
  ...['transform', 'nativeBackgroundAndroid', 'nativeForegroundAndroid', 'renderToHardwareTextureAndroid'],
];

/** The same for any value but the usual one. */
const USUAL: Props = {collapsable: true, opacity: 1, overflow: 'visible', importantForAccessibility: 'auto'};

const BORDER = /^border\w*Width$/;
const LISTENER = /^on(Click|Pointer|Responder|ShouldBlock|Touch|(Move|Start)ShouldSet)/;

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);

const isTransparent = (colour: unknown) => colour === undefined || (typeof colour === 'number' && colour >>> 24 === 0);

/** React Native tells Android nothing of a view that only lays out others: a finger meets what lies behind it. */
const onlyLaysOut = ({name, parent, props}: View) =>
  name === 'RCTView' &&
  parent?.props.collapsableChildren !== false &&
  props.pointerEvents !== 'box-only' &&
  props.zIndex === undefined &&
  MARKS.every(mark => isEmpty(props[mark])) &&
  Object.entries(USUAL).every(([prop, usual]) => (props[prop] ?? usual) === usual) &&
  Object.keys(props).every(prop => !BORDER.test(prop) && !(LISTENER.test(prop) && props[prop])) &&
  [props.backgroundColor, props.shadowColor].every(isTransparent);

/** Whether a finger can meet the view itself, and not just what lies in it. */
export const takesTouches = (view: View) => {
  const {pointerEvents, enabled, editable} = view.props;
  return pointerEvents !== 'box-none' && enabled !== false && editable !== false && !onlyLaysOut(view);
};
