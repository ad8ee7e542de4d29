import type {ReactNode} from 'react';
import type {Place} from './Place';
import {useFront} from './useFront.web';

/** An area of its own over or beside others. */
export function Front({children, isTouchable = true, ...place}: Place & {isTouchable?: boolean; children: ReactNode}) {
  const {style, ...front} = useFront(place);
  return (
    <div {...front} style={isTouchable ? style : {...style, pointerEvents: 'none'}}>
      {children}
    </div>
  );
}
