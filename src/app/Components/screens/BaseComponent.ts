/*
 * Ties the listeners and state updates of a class component to the time it is mounted. Mounting
 * starts a new list, `addListener` fills it, and unmounting removes what is in it and blocks
 * `setStateWrapper`. A subclass that overrides one of the two lifecycle methods has to call
 * `super`.
 */
import {Component} from 'react';
import {AppEventBus} from '@/core/AppEventBus';
import type {AppEvents, EventName} from '@/core/AppEvents';
import {Log} from '@/core/Log';
import {ViewUtils} from '@/core/ViewUtils';

/** After the component has unmounted, `setStateWrapper` does nothing. */
export class BaseComponent<Props = object, State extends object = object> extends Component<Props, State> {
  /** Undefined before the first mount. */
  _setStateAvailable?: boolean;
  listeners: {remove(): void}[] = [];

  /**
   * The `updated` key only serves to make React render again, so the cast hides that `State`
   * doesn't declare it.
   */
  _refreshState = () => this.setStateWrapper({updated: true} as unknown as Partial<State>);

  constructor(props: Props) {
    super(props);
    this.addListener = this.addListener.bind(this);
    this._isInteractionAvailable = this._isInteractionAvailable.bind(this);
  }

  componentDidMount() {
    this._setStateAvailable = true;
    this.listeners = [];
  }

  componentWillUnmount() {
    this._setStateAvailable = false;
    for (const listener of this.listeners) listener.remove();
  }

  /** Don't call this before `componentDidMount`, which starts with an empty list of listeners. */
  addListener<Name extends EventName>(event: Name, handler: (payload: AppEvents[Name]) => unknown) {
    this.listeners.push(AppEventBus.instance.addListener(event, handler));
  }

  setStateWrapper(state: Partial<State>, _ignored?: unknown, afterUpdate?: () => void) {
    if (this._isInteractionAvailable()) this.setState(state as State, afterUpdate);
  }

  _fixStyle(styles: unknown[]) {
    ViewUtils.applyAndroidFonts(styles);
  }

  _isInteractionAvailable() {
    // Compares with false because undefined has to pass: an update before the first mount isn't
    // held back, only one after unmounting.
    return this._setStateAvailable !== false;
  }

  log(...values: unknown[]) {
    Log.log(this.constructor.name, ...values);
  }
}
