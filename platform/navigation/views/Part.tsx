import {createElement} from 'react';
import {usePart} from './usePart';

interface PartProps {
  name: string;
  passProps?: object;
}

/** Renders a registered component, and nothing until its module is loaded. */
export function Part({name, passProps}: PartProps) {
  const component = usePart(name);
  return component ? createElement(component, passProps) : null;
}
