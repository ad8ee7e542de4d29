import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';

/** `isSearching` stays true until `endSearch` is called. Call that when the member selects a result. */
export function useLargeSearchField() {
  const inputRef = useRef<TextInput>(null);
  const callOffAutoFocus = useAutoFocus(inputRef);
  const [isSearching, setSearching] = useState(false);

  const endSearch = () => {
    // The member may select a result before the field gets its focus automatically. The focus would then start the
    // search again.
    callOffAutoFocus();
    inputRef.current?.blur();
    setSearching(false);
  };
  return {isSearching, endSearch, field: {inputRef, onFocus: () => setSearching(true)}};
}
