import {CRC32} from './CRC32';
import {Uuid} from './Uuid';

let launchId: string | undefined;

/** Picks the variant of an A/B test on the device, without a server. Each start of the app picks again. */
export const ABVariantPicker = {
  /** Returns a number from 0 to `variantCount - 1`, which stays the same until the app starts again. */
  getTestVariant(testName: string, variantCount: number) {
    launchId ??= Uuid.generateJobId();
    return Math.abs(CRC32.update(launchId + testName) % variantCount);
  },

  reset() {
    launchId = undefined;
  },
};
