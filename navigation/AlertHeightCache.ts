import {AsyncUtils} from '@/core/AsyncUtils';
import type {AlertData} from '@/navigation/showAlertViewSheet';

/** Alerts with the same texts share a height. */
export const AlertHeightCache = {
  _generateKey: ({title = '', subtitle = '', actions}: AlertData) => `${title}${subtitle}${actions?.length ?? ''}`,

  getHeightByKey: (data: AlertData) => AsyncUtils.getByKey(AlertHeightCache._generateKey(data), null),

  /** Callers don't wait for the write. If it fails, the alert is measured again next time. */
  setHeightByKey(data: AlertData, height: number) {
    AsyncUtils.setByKey(AlertHeightCache._generateKey(data), String(height)).catch(() => undefined);
  },
};
