import type {RefObject} from 'react';
import type {TextInput} from 'react-native';
import {useOnMount} from './useOnMount';

/** A field that takes the focus while its screen still moves in would make the keyboard jump. */
const REST_MS = 1000;

export const useAutoFocus = (input: RefObject<TextInput | null>) =>
  useOnMount(() => {
    const timer = setTimeout(() => input.current?.focus(), REST_MS);
    return () => clearTimeout(timer);
  });
