import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';

/** `isSearching` from the focus of the `LargeSearchField` until `endSearch`, which a choice calls. */
export function useLargeSearchField() {
  const inputRef = useRef<TextInput>(null);
  const callOffAutoFocus = useAutoFocus(inputRef);
  const [isSearching, setSearching] = useState(false);

  const endSearch = () => {
    // A choice can be quicker than the focus, which would begin the search again.
    callOffAutoFocus();
    inputRef.current?.blur();
    setSearching(false);
  };
  return {isSearching, endSearch, field: {inputRef, onFocus: () => setSearching(true)}};
}
