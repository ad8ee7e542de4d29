import {createElement} from 'react';
import {usePart} from './usePart';

interface PartProps {
  name: string;
  passProps?: object;
}

/** A registered component in a place of the layer's own. */
export function Part({name, passProps}: PartProps) {
  const component = usePart(name);
  return component ? createElement(component, passProps) : null;
}
