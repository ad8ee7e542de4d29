import {useRef, useState} from 'react';
import type {SignaturePadHandle} from '@/platform/signaturePad/types';

/** A name as it was typed, or a drawing as the address of a picture. */
export interface Signature {
  value: string;
  type: 'typed' | 'drawn';
}

interface SignatureDialogOptions {
  visible: boolean;
  onPressSign(signature: Signature): void;
}

/** What the member has typed stays while the dialog is hidden. A drawing goes with its surface. */
export function useSignatureDialog({visible, onPressSign}: SignatureDialogOptions) {
  const [tab, setTab] = useState(0);
  const [text, setText] = useState('');
  const [isAcknowledged, setAcknowledged] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const pad = useRef<SignaturePadHandle>(null);
  const isVisible = useRef(visible);
  isVisible.current = visible;
  const isTyping = tab === 0;

  const onSubmit = async () => {
    if (isTyping) return onPressSign({value: text, type: 'typed'});
    const surface = pad.current;
    const picture = await surface?.toPng();
    // Who has closed the dialog or gone back to typing meanwhile has not signed.
    if (!picture || !isVisible.current || pad.current !== surface) return;
    onPressSign({value: `data:image/png;base64,${picture}`, type: 'drawn'});
  };

  const canSign = isAcknowledged && (isTyping ? !!text : isDrawn);
  return {tab, setTab, isTyping, text, setText, isAcknowledged, setAcknowledged, pad, setDrawn, canSign, onSubmit};
}
