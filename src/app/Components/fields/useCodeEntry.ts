import {useState} from 'react';
import {Regex} from '@/constants/Regex';
import {IS_IPHONE} from '@/platform/device';
import {playHaptic} from '@/platform/haptics';

export const isWholeCode = (code: string) => Regex.SIX_DIGIT_CODE_REGEX.test(code);

/** What stands in the six boxes, and the words below them. Anything but digits is ignored. */
export function useCodeEntry(onComplete?: (code: string) => void) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const onCodeChange = (text: string) => {
    if (text && !Regex.ONE_TO_SIX_DIGIT_CODE_REGEX.test(text)) return;
    playHaptic(IS_IPHONE ? 'impactMedium' : 'keyboardTap');
    setCode(text);
    setError('');
    if (isWholeCode(text)) onComplete?.(text);
  };
  return {code, setCode, error, setError, onCodeChange};
}
