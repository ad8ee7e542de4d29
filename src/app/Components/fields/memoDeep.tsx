import {type ComponentType, useState} from 'react';
import {createElementCache} from './createElementCache';

/** For the pieces of forms: a letter typed into one field draws no other one anew. */
export const memoDeep = <Props extends object>(Piece: ComponentType<Props>) =>
  function Memoized(props: Props) {
    const [draw] = useState(createElementCache);
    return draw(<Piece {...props} />);
  };
