import {Cell} from '@/platform/navigation/tree/Cell';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import type {Options} from '@/platform/navigation/types';
import {useCell} from './useCell';

const noScreens = new Cell<Screen[]>([]);
const noOptions = new Cell<Options>({});

/** The options of the screen that lies in front, also when they or the screen change. */
export function useFrontOptions(layer?: Layer): Options {
  const selected = useCell(layer?.selected ?? zero);
  const drawn = useCell(layer?.stacks[selected].drawn ?? noScreens);
  return useCell(drawn.at(-1)?.options ?? noOptions);
}

const zero = new Cell(0);
