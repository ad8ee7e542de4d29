import {useEffect, useState} from 'react';

/** Returns the value that the member has set, until the web page reports another one. */
export function useReported<Value>(reported: Value) {
  const [shown, setShown] = useState(reported);
  useEffect(() => setShown(() => reported), [reported]);
  return [shown, setShown] as const;
}
