import {showFlowPreview} from '@/controllers/SmartFiles/flowMenuActions';

const SHEET_GOES_MS = 200;

/** Opens the preview a moment later, while the sheet with the preview button is closing. */
export const previewLater = (flowId: string) => void setTimeout(() => void showFlowPreview(flowId), SHEET_GOES_MS);
