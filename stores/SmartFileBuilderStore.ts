import {makeAutoObservable, observable, observableShallow} from 'mobx';
import type {ReportedBlock, ReportedPage} from '@/bridge/PageReports';
import type {ValueOf} from '@/constants/ValueOf';
import {ViewState} from '@/constants/ViewState';
import type {RawRecord} from '@/model/entities/base/RawRecord';

/** What the builder shows around one smart file. */
export interface SmartFileBuilderData {
  /** What the page said last about its pages and about publishing. */
  eventData: RawRecord | null;
  /** The page shows a page of the file. */
  isPageReady: boolean;
  block: ReportedBlock | null;
  viewState: ValueOf<typeof ViewState>;
  /** The contract stands over the builder. */
  isContractPing: boolean;
  pages: readonly ReportedPage[];
  selectedPage: ReportedPage | null;
  /** The file is being edited, though it may no longer be a draft. */
  isForceEdit: boolean;
  isUndoRedo: boolean;
  actionsStack: RawRecord | null;
  isDirty: boolean;
  isFlowValidationCheckPassed: boolean;
  isEditFieldBarShown: boolean;
  isFlowContainInvoice: boolean;
  isFlowContainScheduler?: boolean;
  showTestFlow: boolean;
  isPaymentPage: boolean;
  paymentReceiptData?: RawRecord;
  paymentDetailsData?: RawRecord;
}

const defaults: Readonly<SmartFileBuilderData> = {
  eventData: null,
  isPageReady: false,
  block: null,
  viewState: ViewState.Loading,
  isContractPing: false,
  pages: [],
  selectedPage: null,
  isForceEdit: false,
  isUndoRedo: false,
  actionsStack: null,
  isDirty: false,
  isFlowValidationCheckPassed: true,
  isEditFieldBarShown: false,
  isFlowContainInvoice: false,
  showTestFlow: false,
  isPaymentPage: false,
};

const fresh = () => observable({...defaults}, undefined, {deep: false});

/** A file has no id until it is saved. */
const NEW_FILE = 'newFlow';

/** The builder's state for each smart file that was opened. Who reads one field redraws for that field alone. */
export class SmartFileBuilderStore {
  smartFileBuilderDataById: Record<string, SmartFileBuilderData | undefined> = {};

  constructor() {
    makeAutoObservable(this, {smartFileBuilderDataById: observableShallow});
  }

  getSmartFileBuilderDataById(id: string): Readonly<SmartFileBuilderData> {
    return this.smartFileBuilderDataById[id] ?? defaults;
  }

  setSmartFileBuilderDataByIdOnLoad(id: string) {
    this.smartFileBuilderDataById[id] = fresh();
  }

  setSmartFileBuilderDataById(id: string, fields: Partial<SmartFileBuilderData>) {
    const data = this.smartFileBuilderDataById[id];
    if (data) Object.assign(data, fields);
  }

  /** The new file has got its id. */
  updateNewSmartFileBuilderData(id: string) {
    this.smartFileBuilderDataById[id] = this.smartFileBuilderDataById[NEW_FILE] ?? fresh();
    delete this.smartFileBuilderDataById[NEW_FILE];
  }
}
