import {type ComponentType, useState} from 'react';
import {createElementCache} from './createElementCache';

/** For parts of forms: without this, typing in one field would render all the others again. */
export const memoDeep = <Props extends object>(Piece: ComponentType<Props>) =>
  function Memoized(props: Props) {
    const [draw] = useState(createElementCache);
    return draw(<Piece {...props} />);
  };
