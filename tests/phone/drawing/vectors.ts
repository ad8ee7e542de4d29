/*
 * Rebuilds SVG markup from the native views that `react-native-svg` creates. `drawing` makes the
 * outer element with its view box and colour, and `shape` adds the shapes recursively. Each shape
 * writes only the inherited attributes that it sets itself, so the browser passes on the others as
 * the app would.
 */
import type {ShadowNode, View} from '../window/View';
import {attributes, colour} from './css';

/**
 * A view with another name is left out together with its children.
 */
const TAGS: Record<string, string | undefined> = {
  RNSVGGroup: 'g',
  RNSVGPath: 'path',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGRect: 'rect',
  RNSVGClipPath: 'clipPath',
  RNSVGLine: 'line',
};

const GEOMETRY = ['d', 'cx', 'cy', 'r', 'rx', 'ry', 'x', 'y', 'x1', 'y1', 'x2', 'y2', 'width', 'height', 'opacity'];

/** The attributes that an SVG shape passes on to its children. `WORDS` has the values for the package's numbers. */
const INHERITED = {
  fillOpacity: 'fill-opacity',
  fillRule: 'fill-rule',
  strokeWidth: 'stroke-width',
  strokeOpacity: 'stroke-opacity',
  strokeLinecap: 'stroke-linecap',
  strokeLinejoin: 'stroke-linejoin',
  strokeDasharray: 'stroke-dasharray',
  strokeDashoffset: 'stroke-dashoffset',
};
/**
 * The package's number is the place in the list: a `strokeLinecap` of 1 is "round".
 */
const WORDS: Record<string, string[] | undefined> = {
  fillRule: ['evenodd', 'nonzero'],
  strokeLinecap: ['butt', 'round', 'square'],
  strokeLinejoin: ['miter', 'round', 'bevel'],
};

const PLAIN = 0;
const CURRENT_COLOUR = 2;

/**
 * The current colour refers to the `color` that `drawing` sets on the outer element. Brushes of
 * another type, and missing ones, paint nothing.
 */
function brushOf(given: {type: number; payload: unknown} | undefined) {
  if (given?.type === CURRENT_COLOUR) return 'currentColor';
  return given?.type === PLAIN ? colour(given.payload) : 'none';
}

function shape({view, props, children}: ShadowNode): string {
  const tag = TAGS[view.name];
  if (!tag) return '';
  const set: string[] = props.propList ?? []; // all other attributes are inherited from the parent
  // An attribute outside `propList` must not be written, since even a default value would override
  // the parent's.
  const inherited = Object.entries(INHERITED)
    .filter(([name]) => set.includes(name))
    .map(([name, attribute]) => [attribute, WORDS[name]?.[props[name]] ?? String(props[name])]);
  // False and undefined entries are dropped by `attributes`. A clip path gets its name as `id`,
  // which is how other shapes refer to it.
  const given = {
    ...Object.fromEntries(GEOMETRY.map(name => [name, props[name]])),
    ...Object.fromEntries(inherited),
    id: tag === 'clipPath' && props.name,
    fill: set.includes('fill') && brushOf(props.fill),
    stroke: set.includes('stroke') && brushOf(props.stroke),
    'clip-path': props.clipPath && `url(#${props.clipPath})`,
    transform: props.matrix && `matrix(${props.matrix.join(' ')})`,
  };
  return `<${tag} ${attributes(given)}>${children.map(shape).join('')}</${tag}>`;
}

/** Turns the native views of `react-native-svg` back into SVG. */
export function drawing({props, node}: View) {
  // Without a width for the view box, the drawing keeps its own units. A `meetOrSlice` of 1 gives
  // "xMidYMid slice", which fills the view and cuts off the rest.
  const {minX = 0, minY = 0, vbWidth, vbHeight, align = 'xMidYMid', meetOrSlice = 0} = props;
  const given = {
    viewBox: vbWidth && `${minX} ${minY} ${vbWidth} ${vbHeight}`,
    preserveAspectRatio: align === 'none' ? align : `${align} ${['meet', 'slice'][meetOrSlice]}`,
    style: `color:${colour(props.color ?? props.tintColor) ?? '#000'}`,
  };
  return `<svg ${attributes(given)}>${node?.children.map(shape).join('')}</svg>`;
}
