import {AppEventBus} from '@/core/AppEventBus';
import type {AppEvents, EventName} from '@/core/AppEvents';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';

/** What all controllers share: their subscriptions on the event bus, and a log that names them. */
export class BaseController {
  listeners: {remove(): void}[] = [];

  addListener<Name extends EventName>(event: Name, handler: (payload: AppEvents[Name]) => unknown) {
    this.listeners.push(AppEventBus.instance.addListener(event, handler));
  }

  removeListeners() {
    for (const listener of this.listeners) listener.remove();
  }

  log(...values: unknown[]) {
    if (Globals.IS_DEBUG) Log.log(this.constructor.name, ...values);
    else Log.log(...values);
  }

  debug(...values: unknown[]) {
    if (Globals.IS_DEBUG) Log.log(...values);
  }
}
