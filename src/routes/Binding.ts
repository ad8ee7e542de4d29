import type {LoadComponent} from '@/platform/navigation/types';

/** Loads the screen on first use. */
export type Binding = {load: LoadComponent};
