import {cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react';
import {isSame} from '@/model/entities/base/isSame';

type Props = Record<string, unknown>;
type Handler = (...args: unknown[]) => unknown;

const isHandler = (name: string, value: unknown): value is Handler =>
  /(^on|On)[A-Z]/.test(name) && typeof value === 'function';

function looksSame(one: ReactElement<Props>, other: ReactElement<Props>) {
  const names = Object.keys(one.props);
  return (
    one.type === other.type &&
    one.key === other.key &&
    names.length === Object.keys(other.props).length &&
    names.every(name => name in other.props && isSame(one.props[name], other.props[name]))
  );
}

/**
 * Returns the previous element as long as the new one looks the same, so that React doesn't render it again. Its event
 * handlers, such as `onPress`, may be new functions each time: the latest ones are called.
 */
export function createElementCache() {
  let held: ReactElement<Props> | undefined;
  const newest: Record<string, Handler> = {};
  const steady: Record<string, Handler> = {};

  return (drawn: ReactNode): ReactNode => {
    if (!isValidElement<Props>(drawn)) return drawn;
    const handlers: Props = {};
    for (const [name, value] of Object.entries(drawn.props)) {
      if (!isHandler(name, value)) continue;
      newest[name] = value;
      steady[name] ??= (...args) => newest[name](...args);
      handlers[name] = steady[name];
    }
    const element = cloneElement(drawn, handlers);
    if (!held || !looksSame(held, element)) held = element;
    return held;
  };
}
