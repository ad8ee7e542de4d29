import {blockCommands} from './commands/blockCommands';
import {contractCommands} from './commands/contractCommands';
import {fileCommands} from './commands/fileCommands';
import {invoiceCommands} from './commands/invoiceCommands';
import {pageCommands} from './commands/pageCommands';
import {paymentCommands} from './commands/paymentCommands';

/** Everything with which the app changes a smart file in the hosted page. Each gives a command to inject. */
export const FlowBuilderCommands = {
  ...fileCommands,
  ...pageCommands,
  ...blockCommands,
  ...contractCommands,
  ...invoiceCommands,
  ...paymentCommands,
};
