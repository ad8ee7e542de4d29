import type {Draw} from './Drawing';

export const contractDrawings: Record<string, Draw> = {};
