import {useRef, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';

/**
 * Returns the member's choice at once, before it's saved. When the last save request has ended, returns the stored
 * value again.
 */
export function useSetting<Value>(stored: Value, save: (value: Value) => Promise<unknown>) {
  const [pending, setPending] = useState<{value: Value}>();
  const newest = useRef(pending);

  const change = async (value: Value) => {
    const mine = {value};
    newest.current = mine;
    setPending(mine);
    try {
      await save(value);
      void AppEventBus.asyncEmit(EVENT.PAYABLE._ITEM_UPDATED, 'All changes autosaved');
    } catch (error) {
      Log.log('A payment setting was not saved', error);
      notices.error('Oops... failed to save the latest change');
    }
    if (newest.current === mine) setPending(undefined);
  };
  return [pending ? pending.value : stored, change] as const;
}
