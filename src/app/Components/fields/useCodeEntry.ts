import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {Regex} from '@/constants/Regex';
import {IS_IPHONE} from '@/platform/device';
import {playHaptic} from '@/platform/haptics';
import {focusAgain} from '@/platform/keyboard/focusAgain';

export const isWholeCode = (code: string) => Regex.SIX_DIGIT_CODE_REGEX.test(code);

/** Everything except digits is ignored. */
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
  /** Shows an error and focuses the field, so that the member can type the next code at once. */
  const refuse = (words: string) => {
    setError(words);
    if (input.current) focusAgain(input.current);
  };
  /** Asks for a code. If the member hasn't typed a digit since the last error, that error stays. */
  const askForCode = (words: string) => refuse(code ? words : error || words);

  return {input, code, setCode, error, setError, onCodeChange, refuse, askForCode};
}
