import {
  type Config,
  type Edge,
  loadYoga,
  type MeasureFunction,
  type Yoga,
  type Node as YogaNode,
} from 'yoga-layout/load';
import {linesOf, runOf, runsOf} from './paragraph';
import type {Props, ShadowNode, View} from './View';

type Length = number | `${number}%` | 'auto' | undefined;

/** What these draw has a size of its own, in points. */
const SIZES: Record<string, {width: number; height: number}> = {
  AndroidSwitch: {width: 47, height: 27},
  AndroidProgressBar: {width: 36, height: 36},
};

let yoga: Yoga;
let config: Config;

export async function prepareLayout() {
  if (yoga) return;
  yoga = await loadYoga();
  config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL); // as React Native has it
  config.setPointScaleFactor(3);
}

const camel = (text: string) => text.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const constant = (kind: string, value: string) =>
  (yoga as unknown as Record<string, number>)[
    `${kind}_${value
      .replace(/[A-Z]/g, each => `_${each}`)
      .replace(/-/g, '_')
      .toUpperCase()}`
  ];

const edges = () => ({
  Left: yoga.EDGE_LEFT,
  Top: yoga.EDGE_TOP,
  Right: yoga.EDGE_RIGHT,
  Bottom: yoga.EDGE_BOTTOM,
  Start: yoga.EDGE_START,
  End: yoga.EDGE_END,
  Horizontal: yoga.EDGE_HORIZONTAL,
  Vertical: yoga.EDGE_VERTICAL,
  '': yoga.EDGE_ALL,
});

/** The same edges under their logical names. */
const LOGICAL = {
  BlockStart: 'Top',
  BlockEnd: 'Bottom',
  InlineStart: 'Start',
  InlineEnd: 'End',
  Block: 'Vertical',
  Inline: 'Horizontal',
} as const;

function applyStyle(node: YogaNode, props: Props) {
  const style = yoga.Node.create(config);
  const set = <Value>(name: string, apply: (value: Value) => void) => {
    if (props[name] != null) apply(props[name]);
  };
  const keyword = (name: string, kind: string, apply: (value: never) => void) =>
    set<string>(name, value => apply(constant(kind, value) as never));

  keyword('flexDirection', 'FLEX_DIRECTION', value => style.setFlexDirection(value));
  keyword('justifyContent', 'JUSTIFY', value => style.setJustifyContent(value));
  keyword('alignItems', 'ALIGN', value => style.setAlignItems(value));
  keyword('alignSelf', 'ALIGN', value => style.setAlignSelf(value));
  keyword('alignContent', 'ALIGN', value => style.setAlignContent(value));
  keyword('flexWrap', 'WRAP', value => style.setFlexWrap(value));
  keyword('position', 'POSITION_TYPE', value => style.setPositionType(value));
  keyword('display', 'DISPLAY', value => style.setDisplay(value));
  keyword('overflow', 'OVERFLOW', value => style.setOverflow(value));
  keyword('boxSizing', 'BOX_SIZING', value => style.setBoxSizing(value));
  keyword('direction', 'DIRECTION', value => style.setDirection(value));
  set<number>('flex', value => style.setFlex(value));
  set<number>('flexGrow', value => style.setFlexGrow(value));
  set<number>('flexShrink', value => style.setFlexShrink(value));
  set<Length>('flexBasis', value => style.setFlexBasis(value));
  set<Length>('width', value => style.setWidth(value));
  set<Length>('height', value => style.setHeight(value));
  set<never>('minWidth', value => style.setMinWidth(value));
  set<never>('minHeight', value => style.setMinHeight(value));
  set<never>('maxWidth', value => style.setMaxWidth(value));
  set<never>('maxHeight', value => style.setMaxHeight(value));
  set<number | string>('aspectRatio', value => {
    const [width, height = 1] = String(value).split('/').map(Number);
    style.setAspectRatio(width / height);
  });
  set<never>('gap', value => style.setGap(yoga.GUTTER_ALL, value));
  set<never>('rowGap', value => style.setGap(yoga.GUTTER_ROW, value));
  set<never>('columnGap', value => style.setGap(yoga.GUTTER_COLUMN, value));

  for (const [name, edge] of [...Object.entries(edges()), ...Object.entries(LOGICAL)] as [string, Edge | string][]) {
    const at = typeof edge === 'string' ? edges()[edge as 'Top'] : edge;
    set<never>(`margin${name}`, value => style.setMargin(at, value));
    set<never>(`padding${name}`, value => style.setPadding(at, value));
    set<number>(`border${name}Width`, value => style.setBorder(at, value));
    set<never>(`inset${name}`, value => style.setPosition(at, value));
    if (name && name !== 'Horizontal' && name !== 'Vertical') {
      set<never>(camel(name.toLowerCase()), value => style.setPosition(at, value));
    }
  }
  node.copyStyle(style);
  style.free();
}

const textSize = (shadow: ShadowNode, most: number) => {
  const lines = linesOf(runsOf(shadow), most, shadow.props.numberOfLines);
  return {
    width: Math.ceil(Math.max(0, ...lines.map(({width}) => width)) * 3) / 3,
    height: lines.reduce((sum, {height}) => sum + height, 0),
  };
};

function fieldSize({props, view}: ShadowNode, most: number) {
  const text = view.direct.text ?? props.text ?? '';
  const lines = linesOf([runOf(text || props.placeholder || ' ', props)], props.multiline ? most : Infinity);
  const shown = props.multiline ? Math.max(lines.length, props.numberOfLines ?? 1) : 1;
  return {width: lines[0]?.width ?? 0, height: shown * (lines[0]?.height ?? 0)};
}

function measureOf(view: View): MeasureFunction | undefined {
  const {name} = view;
  const size = SIZES[name];
  if (size) return () => size;
  const measure = {RCTText: textSize, AndroidTextInput: fieldSize}[name];
  if (!measure) return;
  return (width, widthMode) => {
    const most = widthMode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : width;
    const found = measure(view.node as ShadowNode, most);
    return {width: Math.min(found.width, most), height: found.height};
  };
}

/** Hands a view's styles to the phone's layout engine. */
export function style(view: View) {
  if (!view.yoga) {
    view.yoga = yoga.Node.create(config);
    const measure = measureOf(view);
    if (measure) view.yoga.setMeasureFunc(measure);
  }
  applyStyle(view.yoga, view.props);
  if (measureOf(view)) view.yoga.markDirty();
}

export const isMeasured = (view: View) => !!measureOf(view);

/** What a view's padding and border leave for its own content. */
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
