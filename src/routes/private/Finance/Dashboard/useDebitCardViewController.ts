/*
 * Tracks whether the card view has loaded and whether its details show, and sends the show and
 * hide commands through a ref.
 */
import {debounce} from 'es-toolkit/function/debounce';
import {useEffect, useMemo, useRef, useState} from 'react';
import type {BankCardHandle} from '@/platform/bankCard/types';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

const BURST_IN_MS = 700;

export function useDebitCardViewController() {
  const debitCardRef = useRef<BankCardHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [detailsShowing, setDetailsShowing] = useState(false);

  const toggle = useLatestCallback(() => {
    if (detailsShowing) debitCardRef.current?.hideSensitiveData();
    else debitCardRef.current?.showSensitiveData();
    setDetailsShowing(!detailsShowing);
  });
  // Runs 700 ms after the last press, so a quick burst counts as one toggle. Memoizing keeps the
  // pending timer across renders.
  const toggleDetailsPress = useMemo(() => debounce(toggle, BURST_IN_MS), [toggle]);
  // Drops a waiting toggle on unmount.
  useEffect(() => toggleDetailsPress.cancel, [toggleDetailsPress]);

  return {debitCardRef, isLoading, detailsShowing, setCardLoaded: () => setIsLoading(false), toggleDetailsPress};
}
