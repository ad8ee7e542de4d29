import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {Regex} from '@/constants/Regex';
import {IS_IPHONE} from '@/platform/device';
import {playHaptic} from '@/platform/haptics';
import {focusAgain} from '@/platform/keyboard/focusAgain';

export const isWholeCode = (code: string) => Regex.SIX_DIGIT_CODE_REGEX.test(code);

/** What stands in the six boxes, and the words below them. Anything but digits is ignored. */
export function useCodeEntry(onComplete?: (code: string) => void) {
  const input = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const onCodeChange = (text: string) => {
    if (text && !Regex.ONE_TO_SIX_DIGIT_CODE_REGEX.test(text)) return;
    playHaptic(IS_IPHONE ? 'impactMedium' : 'keyboardTap');
    setCode(text);
    setError('');
    if (isWholeCode(text)) onComplete?.(text);
  };
  /** The next code is typed at once. */
  const refuse = (words: string) => {
    setError(words);
    if (input.current) focusAgain(input.current);
  };
  /** What was said about the last code stands until a digit of the next one does. */
  const askForCode = (words: string) => refuse(code ? words : error || words);

  return {input, code, setCode, error, setError, onCodeChange, refuse, askForCode};
}
