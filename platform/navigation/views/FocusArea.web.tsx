import type {FocusAreaProps} from './Place';
import {useFocusArea} from './useFocusArea.web';

/** It can only be used while nothing covers it. */
export function FocusArea({children, isTouchable = true, onTyped, ...place}: FocusAreaProps) {
  const {style, ...front} = useFocusArea(place);
  return (
    <div {...front} onInput={onTyped} style={isTouchable ? style : {...style, pointerEvents: 'none'}}>
      {children}
    </div>
  );
}
