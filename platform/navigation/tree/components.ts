import type {LoadComponent, RegisteredComponent} from '@/platform/navigation/types';

interface Entry {
  load: LoadComponent;
  loading?: Promise<RegisteredComponent | null>;
  /** Undefined until the module is loaded. */
  component?: RegisteredComponent | null;
}

const entries = new Map<string, Entry>();
let registerMore: (() => Promise<void>) | undefined;
let registering: Promise<void> | undefined;

/** The component with this name is used for all names that aren't registered. */
export const ANY_NAME = '*';

const find = (name: string) => entries.get(name) ?? entries.get(ANY_NAME);

export const registerComponent = (name: string, load: LoadComponent) => void entries.set(name, {load});

/** `register` is called when a component with an unknown name is needed for the first time. */
export function registerLater(register: () => Promise<void>) {
  registerMore = register;
}

export const loadedComponent = (name: string) => find(name)?.component;

async function registerAndFind(name: string) {
  if (registerMore) {
    registering ??= registerMore();
    try {
      await registering;
      registerMore = undefined;
    } finally {
      registering = undefined; // the next call tries again
    }
  }
  const entry = find(name);
  if (!entry) throw new Error(`No component is registered as "${name}"`);
  return entry;
}

export async function loadComponent(name: string): Promise<RegisteredComponent | null> {
  const entry = entries.get(name) ?? (await registerAndFind(name));
  entry.loading ??= entry.load();
  try {
    entry.component = await entry.loading;
    return entry.component;
  } catch (error) {
    entry.loading = undefined; // the next call tries again
    throw error;
  }
}
