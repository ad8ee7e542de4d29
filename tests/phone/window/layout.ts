/*
 * Turns the style props of views into Yoga nodes and tells Yoga how large texts, fields and native
 * controls are. `prepareLayout` has to finish first, as it fills the module's `yoga` and `config`,
 * which the other functions share. `style` creates the node of a view once and rewrites its style
 * on later calls; the window links the nodes and starts the calculation. During that calculation
 * Yoga calls the functions from `measureOf`, which break text into lines for the width on offer.
 * `innerPlace` reads the result afterwards.
 */
import {
  type Config,
  type Edge,
  loadYoga,
  type MeasureFunction,
  type Yoga,
  type Node as YogaNode,
} from 'yoga-layout/load';
import {WINDOW} from './measures';
import {linesOf, runOf, runsOf} from './paragraph';
import {isModal, type Props, type ShadowNode, type View} from './View';

/** The fixed sizes of native controls, in points. */
const SIZES: Record<string, {width: number; height: number}> = {
  AndroidSwitch: {width: 47, height: 27},
  AndroidProgressBar: {width: 36, height: 36},
};

/** The prefixes of Yoga's constants, for styles whose value is a word. */
const WORDS = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  boxSizing: 'BOX_SIZING',
  direction: 'DIRECTION',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
} as const;

const AMOUNTS = [
  ...(['flex', 'flexGrow', 'flexShrink', 'flexBasis'] as const),
  ...(['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'] as const),
];

const GAPS = {gap: 'GUTTER_ALL', rowGap: 'GUTTER_ROW', columnGap: 'GUTTER_COLUMN'} as const;

/** Yoga's edges, by the last part of names such as `marginTop`. */
const EDGES = {
  '': 'EDGE_ALL',
  Horizontal: 'EDGE_HORIZONTAL',
  Inline: 'EDGE_HORIZONTAL',
  Vertical: 'EDGE_VERTICAL',
  Block: 'EDGE_VERTICAL',
  Left: 'EDGE_LEFT',
  Top: 'EDGE_TOP',
  Right: 'EDGE_RIGHT',
  Bottom: 'EDGE_BOTTOM',
  Start: 'EDGE_START',
  End: 'EDGE_END',
  InlineStart: 'EDGE_START',
  InlineEnd: 'EDGE_END',
  BlockStart: 'EDGE_TOP',
  BlockEnd: 'EDGE_BOTTOM',
} as const;

const SIDES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const;

let yoga: Yoga;
let config: Config;

export async function prepareLayout() {
  if (yoga) return;
  yoga = await loadYoga();
  config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL); // like React Native
  config.setPointScaleFactor(3);
}

/**
 * Builds the name of a constant: 'space-between' with 'JUSTIFY' becomes `JUSTIFY_SPACE_BETWEEN`,
 * and 'nowrap' becomes `WRAP_NO_WRAP`. An unknown word gives undefined, which `call` skips.
 */
const wordOf = (kind: string, value: string) =>
  yoga[`${kind}_${value.replace('nowrap', 'no-wrap').replace('-', '_').toUpperCase()}` as keyof Yoga];

const capital = (name: string) => name[0].toUpperCase() + name.slice(1);

function applyStyle(node: YogaNode, props: Props) {
  // The style is built on a fresh node and copied as a whole, so props that React has removed fall
  // back to Yoga's defaults. The garbage collector doesn't reach Yoga's memory, hence the `free`
  // at the end.
  const style = yoga.Node.create(config);
  const call = (method: string, ...given: unknown[]) => {
    if (given.at(-1) != null) (style[method as keyof YogaNode] as (...given: unknown[]) => void)(...given);
  };

  for (const [name, kind] of Object.entries(WORDS)) {
    if (props[name]) call(`set${capital(name)}`, wordOf(kind, props[name]));
  }
  if (props.position) call('setPositionType', wordOf('POSITION_TYPE', props.position));
  for (const name of AMOUNTS) call(`set${capital(name)}`, props[name]);
  for (const [name, gutter] of Object.entries(GAPS)) call('setGap', yoga[gutter as 'GUTTER_ALL'], props[name]);
  if (props.aspectRatio) {
    // '16/9' gives 16 / 9, and a plain 1.5 gives 1.5 / 1.
    const [width, height = 1] = String(props.aspectRatio).split('/').map(Number);
    call('setAspectRatio', width / height);
  }
  // Where two names share an edge, the later one wins: `marginBlockStart: 8` replaces `marginTop:
  // 4`.
  for (const [end, name] of Object.entries(EDGES)) {
    const edge = yoga[name];
    call('setMargin', edge, props[`margin${end}`]);
    call('setPadding', edge, props[`padding${end}`]);
    call('setBorder', edge, props[`border${end}Width`]);
    call('setPosition', edge, props[`inset${end}`]);
  }
  for (const side of SIDES) call('setPosition', yoga[EDGES[side]], props[side.toLowerCase()]);
  node.copyStyle(style);
  style.free();
}

const textSize = (shadow: ShadowNode, most: number) => {
  const lines = linesOf(runsOf(shadow), most, shadow.props.numberOfLines);
  // Rounded up, so the text isn't given less width than its longest line needs. The 0 covers text
  // without lines.
  return {
    width: Math.ceil(Math.max(0, ...lines.map(({width}) => width))),
    height: lines.reduce((sum, {height}) => sum + height, 0),
  };
};

function fieldSize({view: {props}}: ShadowNode, most: number) {
  const {multiline, numberOfLines = 1, placeholder} = props;
  // The space gives an empty field the height of a line. Only multiline fields wrap, and for them
  // `numberOfLines` is a minimum: 2 lines of text with a value of 4 are 4 lines high.
  const lines = linesOf([runOf(props.text || placeholder || ' ', props)], multiline ? most : Infinity);
  return {width: lines[0].width, height: lines[0].height * (multiline ? Math.max(lines.length, numberOfLines) : 1)};
}

const MEASURES: Record<string, typeof textSize | undefined> = {RCTText: textSize, AndroidTextInput: fieldSize};

/** Whether the size of a view depends on what it draws itself, not on its children. */
export const isMeasured = ({name}: View) => name in MEASURES || name in SIZES;

function measureOf(view: View): MeasureFunction {
  const measure = MEASURES[view.name];
  if (!measure) return () => SIZES[view.name];
  return (width, mode) => {
    const most = mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : width;
    // Reads the node at the time of the call, because the function is set only once but the view
    // gets new nodes.
    const found = measure(view.node as ShadowNode, most);
    return {width: Math.min(found.width, most), height: found.height};
  };
}

/** Passes the styles of a view to Yoga, React Native's layout engine. */
export function style(view: View) {
  if (!view.yoga) {
    view.yoga = yoga.Node.create(config);
    if (isMeasured(view)) view.yoga.setMeasureFunc(measureOf(view));
  }
  applyStyle(view.yoga, isModal(view) ? {...view.props, ...WINDOW} : view.props);
  // Yoga keeps a measured size until the node is dirty, and new text alone doesn't change the
  // style.
  if (isMeasured(view)) view.yoga.markDirty();
}

/**
 * The area inside padding and border, relative to the view's own corner: 100 wide with padding 8
 * and border 1 on both sides gives left 9 and width 82.
 */
export function innerPlace({yoga: node, place}: View) {
  const taken = (edge: Edge) => (node ? node.getComputedPadding(edge) + node.getComputedBorder(edge) : 0);
  const [left, top] = [taken(yoga.EDGE_LEFT), taken(yoga.EDGE_TOP)];
  return {
    left,
    top,
    width: place.width - left - taken(yoga.EDGE_RIGHT),
    height: place.height - top - taken(yoga.EDGE_BOTTOM),
  };
}
