import {makeAutoObservable} from 'mobx';

/** A command for the page, as the bridge builds it. */
type PageAction = object;

/** The one web page that many screens show, and which of them holds it now. */
export class WebviewStore {
  isWebviewLoaded = false;
  /** Null until the first screen has shown the page, undefined when the last one has gone. */
  currentActionLayerId: string | null | undefined = null;

  /** The command that waits for the page to load. A newer one takes its place. */
  action?: PageAction;
  private stack: readonly string[] = [];
  private readonly ignoreSet = new Set<string>();

  constructor() {
    makeAutoObservable<this, 'stack' | 'ignoreSet'>(this, {action: false, stack: false, ignoreSet: false});
  }

  updateWebviewLoaded(isLoaded: boolean) {
    this.isWebviewLoaded = isLoaded;
  }

  setBellyAction(action: PageAction) {
    this.action = action;
  }

  clearAction() {
    this.action = undefined;
    this.ignoreSet.clear();
  }

  /** The newest screen that shows the page holds it. */
  setCurrentActionLayerId(id: string) {
    this.stack = [...this.stack.filter(layer => layer !== id), id];
    this.currentActionLayerId = id;
  }

  /** The screen has gone, and with it those that it opened. */
  removeAllAfter(id: string) {
    if (!this.stack.includes(id)) return;
    this.stack = this.stack.slice(0, this.stack.indexOf(id));
    this.currentActionLayerId = this.stack.at(-1);
  }

  /** A screen in this mode does not repeat its command when it gets the page back. */
  setDummyWebViewMode(id: string) {
    this.ignoreSet.add(id);
  }

  removeDummyWebViewMode(id: string) {
    this.ignoreSet.delete(id);
  }

  shouldExecuteLayerAction(id: string) {
    return !this.ignoreSet.has(id);
  }

  /** The layers stay: they go with their screens. */
  dispose() {
    this.isWebviewLoaded = false;
    this.action = undefined;
  }
}
