/*
 * Passes each message of the page to the handler with the same name, found in one table merged
 * from the event maps.
 */
import type {PageMessage} from '@/bridge/handlePageMessage';
import type {BuilderEventContext, BuilderEvents} from './BuilderEvent';
import {BlockEvents} from './events/BlockEvents';
import {ContractEvents} from './events/ContractEvents';
import {GeneralEvents} from './events/GeneralEvents';
import {InvoiceEvents} from './events/InvoiceEvents';
import {SchedulerEvents} from './events/SchedulerEvents';
import {ScheduleSend} from './events/ScheduleSend';

/**
 * If two maps had the same key, the later one would win.
 */
const handlers: BuilderEvents = {
  ...GeneralEvents,
  ...BlockEvents,
  ...InvoiceEvents,
  ...ContractEvents,
  ...SchedulerEvents,
  ...ScheduleSend,
};

export function handleBuilderReceivedEvents({eventName, eventData = {}}: PageMessage, context: BuilderEventContext) {
  // Names without a handler are ignored. Checking own keys keeps inherited names such as
  // 'constructor' from being called.
  if (Object.hasOwn(handlers, eventName)) handlers[eventName](eventData, context);
}
