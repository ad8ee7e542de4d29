import type {FrontProps} from './Place';
import {useFront} from './useFront.web';

/** An area of its own over or beside others. */
export function Front({children, isTouchable = true, onTyped, ...place}: FrontProps) {
  const {style, ...front} = useFront(place);
  return (
    <div {...front} onInput={onTyped} style={isTouchable ? style : {...style, pointerEvents: 'none'}}>
      {children}
    </div>
  );
}
