import {blockCommands} from './commands/blockCommands';
import {contractCommands} from './commands/contractCommands';
import {fileCommands} from './commands/fileCommands';
import {invoiceCommands} from './commands/invoiceCommands';
import {pageCommands} from './commands/pageCommands';
import {paymentCommands} from './commands/paymentCommands';

/** Each function returns an action for `injectJavaScript`. */
export const FlowBuilderCommands = {
  ...fileCommands,
  ...pageCommands,
  ...blockCommands,
  ...contractCommands,
  ...invoiceCommands,
  ...paymentCommands,
};
