import {CRC32} from './CRC32';
import {Uuid} from './Uuid';

let launchId: string | undefined;

/** Splits the launches of the app between the variants of a test that needs no server. */
export const ABVariantPicker = {
  /** From 0 to one less than the count, the same throughout a launch. */
  getTestVariant(testName: string, variantCount: number) {
    launchId ??= Uuid.generateJobId();
    return Math.abs(CRC32.update(launchId + testName) % variantCount);
  },

  reset() {
    launchId = undefined;
  },
};
