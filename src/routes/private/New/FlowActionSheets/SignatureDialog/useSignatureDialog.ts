import {useRef, useState} from 'react';
import type {SignaturePadHandle} from '@/platform/signaturePad/types';

/** A typed name, or a drawing as a data URL. */
export interface Signature {
  value: string;
  type: 'typed' | 'drawn';
}

interface SignatureDialogOptions {
  visible: boolean;
  onPressSign(signature: Signature): void;
}

/** Keeps the typed name while the dialog is hidden. A drawing is lost. */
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
    // The member doesn't want to sign with this drawing if they have closed the dialog or gone back to typing in the
    // meantime.
    if (!picture || !isVisible.current || pad.current !== surface) return;
    onPressSign({value: `data:image/png;base64,${picture}`, type: 'drawn'});
  };

  const canSign = isAcknowledged && (isTyping ? !!text : isDrawn);
  return {tab, setTab, isTyping, text, setText, isAcknowledged, setAcknowledged, pad, setDrawn, canSign, onSubmit};
}
