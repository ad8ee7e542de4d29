import {createElement} from 'react';
import {usePart} from './usePart';

interface PartProps {
  name: string;
  passProps?: object;
}

/** Renders nothing until the component's module is loaded. */
export function Part({name, passProps}: PartProps) {
  const component = usePart(name);
  return component ? createElement(component, passProps) : null;
}
