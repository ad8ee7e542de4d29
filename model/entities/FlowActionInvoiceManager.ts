import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {FlowActionInvoice} from './FlowActionInvoice';

export class FlowActionInvoiceManager extends NonRealmBaseManager<FlowActionInvoice> {
  static readonly instance = new FlowActionInvoiceManager();
  readonly MODEL_NAME = 'FlowActionInvoice';

  getModelWrapper() {
    return FlowActionInvoice;
  }
}
