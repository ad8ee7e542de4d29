import {type ComponentType, useState} from 'react';
import {steadyElement} from './steadyElement';

/** For the pieces of forms: a letter typed into one field draws no other one anew. */
export const steady = <Props extends object>(Piece: ComponentType<Props>) =>
  function Steady(props: Props) {
    const [draw] = useState(steadyElement);
    return draw(<Piece {...props} />);
  };
