import type {LoadComponent, RegisteredComponent} from '@/platform/navigation/types';

interface Entry {
  load: LoadComponent;
  loading?: Promise<RegisteredComponent | null>;
  /** Absent until the module is there. */
  component?: RegisteredComponent | null;
}

const entries = new Map<string, Entry>();

/** Stands in for every name that is not registered. */
export const ANY_NAME = '*';

const find = (name: string) => entries.get(name) ?? entries.get(ANY_NAME);

/** A name costs nothing until it is shown. */
export const registerComponent = (name: string, load: LoadComponent) => void entries.set(name, {load});

export const loadedComponent = (name: string) => find(name)?.component;

export async function loadComponent(name: string): Promise<RegisteredComponent | null> {
  const entry = find(name);
  if (!entry) throw new Error(`No component is registered as "${name}"`);
  entry.loading ??= entry.load();
  try {
    entry.component = await entry.loading;
    return entry.component;
  } catch (error) {
    entry.loading = undefined; // the next try asks again
    throw error;
  }
}
