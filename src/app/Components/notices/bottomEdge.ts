import {observable, runInAction} from 'mobx';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** The number of open sheets and alerts, which have their buttons at the bottom of the screen. */
const holders = observable.box(0);
const add = (count: number) => runInAction(() => holders.set(holders.get() + count));

/** While a component with this hook is mounted, messages with `isAboveSheets` appear at the top of the screen. */
export const useOccupyBottomEdge = () =>
  useOnMount(() => {
    add(1);
    return () => add(-1);
  });

export const isBottomEdgeFree = () => holders.get() === 0;
