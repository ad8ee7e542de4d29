import type {Layout, Options} from '@/platform/navigation/types';
import {Item} from './Item';
import {Stack} from './Stack';
import {SubscribableValue} from './SubscribableValue';

/** The root or a modal: one stack, or one for each tab. */
export class Layer extends Item {
  readonly id: string;
  readonly hasTabs: boolean;
  options: Options;
  readonly stacks: Stack[];
  readonly selected: SubscribableValue<number>;
  replaced: Layer[] = [];
  private wasReady = false;

  constructor(layout: Layout) {
    super();
    const tabs = 'bottomTabs' in layout ? layout.bottomTabs : undefined;
    this.hasTabs = Boolean(tabs);
    this.id = tabs?.id ?? `layer${this.key}`;
    this.options = tabs?.options ?? {};
    this.stacks = (tabs?.children ?? [layout as Exclude<Layout, {bottomTabs: unknown}>]).map(child => new Stack(child));
    for (const stack of this.stacks) stack.layer = this;
    this.selected = new SubscribableValue(this.options.bottomTabs?.currentTabIndex ?? 0);
  }

  get front() {
    return this.stacks[this.selected.get()];
  }

  get screens() {
    return this.stacks.flatMap(({screens}) => screens);
  }

  /** Stays true once it was true: the layer must not disappear while a pushed screen is loading. */
  get isReady() {
    this.wasReady ||= this.front.screens.every(screen => screen.isReady);
    return this.wasReady;
  }

  get isTransparent() {
    return this.shownOptions.modalPresentationStyle?.startsWith('over') ?? false;
  }

  protected get shownOptions() {
    return this.front.screens[0]?.options.get() ?? {};
  }
}
