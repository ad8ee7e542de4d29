import {rootStore} from '@/stores/rootStore';
import type {SmartFileBuilderData} from '@/stores/SmartFileBuilderStore';

/** The key of a new file, which has no id until it is created. */
const NEW_FILE = 'newFlow';

const store = rootStore.smartFileBuilderStore;

/** The builder's state for each open smart file: the visible sheet, the selected block, the pages. */
export const SmartFileBuilderBridge = {
  setSmartFileBuilderDataOnLoad: (flowId?: string | null) =>
    store.setSmartFileBuilderDataByIdOnLoad(flowId || NEW_FILE),

  updateNewSmartFileBuilderData: (flowId: string) => store.updateNewSmartFileBuilderData(flowId),

  setSmartFileBuilderData: (flowId: string | null | undefined, fields: Partial<SmartFileBuilderData>) =>
    store.setSmartFileBuilderDataById(flowId || NEW_FILE, fields),

  getSmartFileBuilderData: (flowId?: string | null) => store.getSmartFileBuilderDataById(flowId ?? ''),
};
