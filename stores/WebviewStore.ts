import {makeAutoObservable} from 'mobx';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';

export class WebviewStore {
  isWebviewLoaded = false;
  hasFailedToLoad = false;
  /** Null until the first screen has shown the page, undefined when the last one has gone. */
  currentActionLayerId: string | null | undefined = null;

  timesRevived = 0;

  /** The latest command that opens something, and the later ones that change it. They wait until the page is ready. */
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

  /** A command that opens something removes the waiting changes, which were meant for what was open before. */
  setBellyAction(action: WebViewAction, isOpening: boolean) {
    if (isOpening) {
      this.opening = action;
      this.changes = [];
    } else {
      this.changes = [...this.changes, action];
    }
  }

  /** In the order in which the page has to run them. */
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

  setCurrentActionLayerId(id: string) {
    this.stack = [...this.stack.filter(layer => layer !== id), id];
    this.currentActionLayerId = id;
  }

  /** If another screen was opened during the closing animation, that screen keeps the page. */
  removeActionLayer(id: string) {
    if (!this.stack.includes(id)) return;
    this.stack = this.stack.filter(layer => layer !== id);
    this.currentActionLayerId = this.stack.at(-1);
  }

  /** When the screen gets the page back, it doesn't send its command again. */
  setDummyWebViewMode(id: string) {
    this.ignoreSet.add(id);
  }

  removeDummyWebViewMode(id: string) {
    this.ignoreSet.delete(id);
  }

  shouldExecuteLayerAction(id: string) {
    return !this.ignoreSet.has(id);
  }

  /** Keeps the list of screens, because each screen removes itself when it closes. */
  dispose() {
    this.isWebviewLoaded = false;
    this.hasFailedToLoad = false;
    this.opening = undefined;
    this.changes = [];
  }
}
