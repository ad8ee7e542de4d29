import {AsyncUtils} from '@/core/AsyncUtils';
import type {AlertData} from '@/navigation/showAlertViewSheet';

/** How high an alert turned out, by its texts. */
export const AlertHeightCache = {
  _generateKey: ({title = '', subtitle = '', actions}: AlertData) => `${title}${subtitle}${actions?.length ?? ''}`,

  getHeightByKey: (data: AlertData) => AsyncUtils.getByKey(AlertHeightCache._generateKey(data), null),

  /** Nobody waits for it. */
  setHeightByKey(data: AlertData, height: number) {
    AsyncUtils.setByKey(AlertHeightCache._generateKey(data), String(height)).catch(() => undefined);
  },
};
