import {makeAutoObservable, observable, observableShallow} from 'mobx';
import type {ReportedBlock, ReportedPage} from '@/bridge/PageReports';
import type {ValueOf} from '@/constants/ValueOf';
import {ViewState} from '@/constants/ViewState';
import type {RawRecord} from '@/model/entities/base/RawRecord';

export interface SmartFileBuilderData {
  /** The data of the hosted page's last message about the file's pages or about publishing. */
  eventData: RawRecord | null;
  isPageReady: boolean;
  block: ReportedBlock | null;
  viewState: ValueOf<typeof ViewState>;
  /** The contract is open above the builder. */
  isContractPing: boolean;
  pages: readonly ReportedPage[];
  selectedPage: ReportedPage | null;
  /** The file is being edited, though it may no longer be a draft. */
  isForceEdit: boolean;
  /** A link is being created for a draft. The page hasn't reported yet that the file is published. */
  isSharingDraft?: boolean;
  isUndoRedo: boolean;
  actionsStack: RawRecord | null;
  isDirty: boolean;
  isFlowValidationCheckPassed: boolean;
  isEditFieldBarShown: boolean;
  isFlowContainInvoice: boolean;
  isFlowContainScheduler?: boolean;
  showTestFlow: boolean;
  isPaymentPage: boolean;
  /** Undefined while the web page loads the receipt, null if it could not be loaded. */
  paymentReceiptData?: RawRecord | null;
  /** Undefined while the web page loads the details, null if they could not be loaded. */
  paymentDetailsData?: RawRecord | null;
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

/** The key of a new file, which has no id until it is saved. */
const NEW_FILE = 'newFlow';

/** A component that reads one field only renders again when this field changes. */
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

  /** Moves the state of the new file to the id that it has just got. */
  updateNewSmartFileBuilderData(id: string) {
    this.smartFileBuilderDataById[id] = this.smartFileBuilderDataById[NEW_FILE] ?? fresh();
    delete this.smartFileBuilderDataById[NEW_FILE];
  }
}
