import {observable, runInAction} from 'mobx';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Sheets and alerts, whose buttons stand at the lower edge. */
const holders = observable.box(0);
const add = (count: number) => runInAction(() => holders.set(holders.get() + count));

/** Messages with `isAboveSheets` stand at the upper edge for as long as this is drawn. */
export const useOccupyBottomEdge = () =>
  useOnMount(() => {
    add(1);
    return () => add(-1);
  });

export const isBottomEdgeFree = () => holders.get() === 0;
