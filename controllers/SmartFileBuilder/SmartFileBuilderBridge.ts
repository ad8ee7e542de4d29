import {rootStore} from '@/stores/rootStore';
import type {SmartFileBuilderData} from '@/stores/SmartFileBuilderStore';

/** A file has no id until it is created. */
const NEW_FILE = 'newFlow';

const store = rootStore.smartFileBuilderStore;

/** What the builder knows of each open smart file: which sheet shows, the selected block, the pages. */
export const SmartFileBuilderBridge = {
  /** Begins afresh, whenever a file opens. */
  setSmartFileBuilderDataOnLoad: (flowId?: string | null) =>
    store.setSmartFileBuilderDataByIdOnLoad(flowId || NEW_FILE),

  /** The new file has got its id. */
  updateNewSmartFileBuilderData: (flowId: string) => store.updateNewSmartFileBuilderData(flowId),

  setSmartFileBuilderData: (flowId: string | null | undefined, fields: Partial<SmartFileBuilderData>) =>
    store.setSmartFileBuilderDataById(flowId || NEW_FILE, fields),

  getSmartFileBuilderData: (flowId?: string | null) => store.getSmartFileBuilderDataById(flowId ?? ''),
};
