/*
 * Follows a layer from its selected stack to the last screen drawn there and returns that screen's
 * options, redrawing when one of these values changes.
 */
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {SubscribableValue} from '@/platform/navigation/tree/SubscribableValue';
import type {Options} from '@/platform/navigation/types';
import {useSubscribableValue} from './useSubscribableValue';

/**
 * Used where a layer or screen is absent, so that each hook still runs.
 */
const noScreens = new SubscribableValue<Screen[]>([]);
const noOptions = new SubscribableValue<Options>({});

export function useFrontOptions(layer?: Layer): Options {
  const selected = useSubscribableValue(layer?.selected ?? zero);
  const drawn = useSubscribableValue(layer?.stacks[selected].drawn ?? noScreens);
  return useSubscribableValue(drawn.at(-1)?.options ?? noOptions);
}

const zero = new SubscribableValue(0);
