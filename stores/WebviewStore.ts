import {makeAutoObservable} from 'mobx';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';

/** The one web page that many screens show, and which of them holds it now. */
export class WebviewStore {
  isWebviewLoaded = false;
  hasFailedToLoad = false;
  /** Null until the first screen has shown the page, undefined when the last one has gone. */
  currentActionLayerId: string | null | undefined = null;

  /** Counts the pages that were given up and loaded afresh. */
  timesRevived = 0;

  /** What waits for the page to load: the newest command that opens something, then those that change it. */
  private opening?: WebViewAction;
  private changes: readonly WebViewAction[] = [];
  private stack: readonly string[] = [];
  private readonly ignoreSet = new Set<string>();

  constructor() {
    const plain = {opening: false, changes: false, stack: false, ignoreSet: false} as const;
    makeAutoObservable<this, keyof typeof plain>(this, plain);
  }

  updateWebviewLoaded(isLoaded: boolean) {
    this.isWebviewLoaded = isLoaded;
  }

  setFailedToLoad(hasFailed: boolean) {
    this.hasFailedToLoad = hasFailed;
  }

  countRevival() {
    this.isWebviewLoaded = false;
    this.timesRevived += 1;
  }

  /** Changes meant what was open: they go when something else opens. */
  setBellyAction(action: WebViewAction, isOpening: boolean) {
    if (isOpening) {
      this.opening = action;
      this.changes = [];
    } else {
      this.changes = [...this.changes, action];
    }
  }

  /** Hands over what waits, in the order in which the page has to hear it. */
  takeActions() {
    const actions = this.opening ? [this.opening, ...this.changes] : this.changes;
    if (actions.length) this.clearAction();
    return actions;
  }

  clearAction() {
    this.opening = undefined;
    this.changes = [];
    this.ignoreSet.clear();
  }

  /** The newest screen that shows the page holds it. */
  setCurrentActionLayerId(id: string) {
    this.stack = [...this.stack.filter(layer => layer !== id), id];
    this.currentActionLayerId = id;
  }

  /** The screen has gone. One that was opened while it faded out keeps the page. */
  removeActionLayer(id: string) {
    if (!this.stack.includes(id)) return;
    this.stack = this.stack.filter(layer => layer !== id);
    this.currentActionLayerId = this.stack.at(-1);
  }

  /** The screen lends its page, and does not repeat its command when it gets it back the next time. */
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
    this.hasFailedToLoad = false;
    this.opening = undefined;
    this.changes = [];
  }
}
