import {useEffect, useState} from 'react';

/** What the member has set shows at once, until the page reports another value. */
export function useReported<Value>(reported: Value) {
  const [shown, setShown] = useState(reported);
  useEffect(() => setShown(() => reported), [reported]);
  return [shown, setShown] as const;
}
