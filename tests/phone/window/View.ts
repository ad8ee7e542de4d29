import type {Node as YogaNode} from 'yoga-layout/load';

// biome-ignore lint/suspicious/noExplicitAny: each kind of view has other props
export type Props = Record<string, any>;

/** The props and children of a view in one render. Nodes never change: if React sends the same node, nothing is new. */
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

/** A view in the window. It stays the same object when React renders it again. */
export class View {
  /** The newest node. Undefined before the view is mounted and after it is removed. */
  node?: ShadowNode;
  parent?: View;
  children: View[] = [];
  /** The open modals, the topmost last. Each covers the whole window. */
  readonly modals: View[] = [];
  yoga?: YogaNode;
  /** Relative to its parent. */
  place: Place = {left: 0, top: 0, width: 0, height: 0};
  isPlaced = false;
  scroll = {x: 0, y: 0};
  page = 0;
  changes = 0;
  /** Props that were set without React, such as typed text. They apply until React sets the same prop. */
  direct: Props = {};

  constructor(
    readonly tag: number,
    readonly name: string,
    /** By this object React finds the component of the view. */
    readonly handle: object,
  ) {}

  get props(): Props {
    return {...this.node?.props, ...this.direct};
  }
}

export const isModal = ({name}: View) => name === 'RCTModalHostView';

export const isWithin = (inner: View | undefined, outer: View): boolean =>
  !!inner && (inner === outer || isWithin(inner.parent, outer));
