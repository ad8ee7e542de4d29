import type {Node as YogaNode} from 'yoga-layout/load';

// biome-ignore lint/suspicious/noExplicitAny: every kind of view has its own
export type Props = Record<string, any>;

/** One state of a view as React describes it. It never changes, so the same one again means that nothing has. */
export interface ShadowNode {
  view: View;
  props: Props;
  children: ShadowNode[];
}

export interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** A view in the window, through all its states. */
export class View {
  /** What is drawn now; none before it is mounted and after it is gone. */
  node?: ShadowNode;
  parent?: View;
  children: View[] = [];
  /** What lies over the whole window: each is a window of its own, the uppermost last. */
  readonly modals: View[] = [];
  yoga?: YogaNode;
  /** Within its parent. */
  place: Place = {left: 0, top: 0, width: 0, height: 0};
  isPlaced = false;
  /** How far its content is moved. */
  scroll = {x: 0, y: 0};
  /** Which page a pager shows. */
  page = 0;
  /** How often a field's text has changed. */
  changes = 0;
  /** What was set past React, or typed. It holds until React says something else. */
  direct: Props = {};

  constructor(
    readonly tag: number,
    readonly name: string,
    /** With this React finds its own part again. */
    readonly handle: object,
  ) {}

  get props(): Props {
    return {...this.node?.props, ...this.direct};
  }
}

/** React Native's `Modal`. */
export const isModal = ({name}: View) => name === 'RCTModalHostView';

export const isWithin = (inner: View | undefined, outer: View): boolean =>
  !!inner && (inner === outer || isWithin(inner.parent, outer));
