import {cloneElement, isValidElement, type ReactElement, type ReactNode, useState} from 'react';

type Props = Record<string, unknown>;
type Handler = (...args: unknown[]) => unknown;

const isHandler = (name: string, value: unknown): value is Handler =>
  /^on[A-Z]/.test(name) && typeof value === 'function';

function isSame(one: ReactElement<Props>, other: ReactElement<Props>) {
  const names = Object.keys(one.props);
  return (
    one.type === other.type &&
    one.key === other.key &&
    names.length === Object.keys(other.props).length &&
    names.every(name => Object.is(one.props[name], other.props[name]))
  );
}

/**
 * The same element as long as it looks the same, so that React leaves it alone. What it calls when something happens
 * (`onPress`) may be another function each time: the newest one is called.
 */
export function useSteadyElement(drawn: ReactNode) {
  const [held] = useState(() => ({
    element: undefined as ReactElement<Props> | undefined,
    newest: {} as Record<string, Handler>,
    steady: {} as Record<string, Handler>,
  }));
  if (!isValidElement<Props>(drawn)) return drawn;

  for (const [name, value] of Object.entries(drawn.props)) {
    if (!isHandler(name, value)) continue;
    held.newest[name] = value;
    held.steady[name] ??= (...args) => held.newest[name](...args);
  }
  const handlers = Object.entries(held.steady).filter(([name]) => isHandler(name, drawn.props[name]));
  const element = cloneElement(drawn, Object.fromEntries(handlers));
  if (!held.element || !isSame(held.element, element)) held.element = element;
  return held.element;
}
