import {showFlowPreview} from '@/controllers/SmartFiles/flowMenuActions';

const SHEET_GOES_MS = 200;

/** When the sheet that leads to it is on its way out. */
export const previewLater = (flowId: string) => void setTimeout(() => void showFlowPreview(flowId), SHEET_GOES_MS);
