/*
 * Tells whether a picture is still loading, by wrapping the caller's `onLoad`: the flag starts as
 * true and drops at the first load.
 */
import type {ImageProps} from 'expo-image';
import {useState} from 'react';

export function useQNPhotoViewController({onLoad}: Pick<ImageProps, 'onLoad'>) {
  const [isLoading, setLoading] = useState(true);
  const onLoadPhoto: ImageProps['onLoad'] = event => {
    setLoading(false);
    onLoad?.(event);
  };
  return {isLoading, onLoadPhoto};
}
