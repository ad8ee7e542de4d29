import {useRef, useState} from 'react';
import {checkIfSignatureExists} from '@/constants/composerConstants';
import {ComposerController} from '@/controllers/Emails/ComposerController';
import {cleanEmailHtml} from '@/core/cleanEmailHtml';
import {Log} from '@/core/Log';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import type {TextFormat} from '@/platform/richTextEditor/types';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {undoContentChanges} from './undoContentChanges';
import {useComposerEditor} from './useComposerEditor';

export function useEmailText(start: () => string, onWritten: () => void) {
  const editor = useComposerEditor();
  const [first] = useState(() => cleanEmailHtml(start()));
  /** The latest text that the editor has reported or that was set. */
  const body = useRef(first);
  /** If a phone is low on memory, it ends the editor's process. An increase of `timesLost` mounts a new editor. */
  const [beginning, setBeginning] = useState({html: first, timesLost: 0});
  const history = useRef([first]);
  const [isSigSelected, setIsSigSelected] = useState(() => checkIfSignatureExists(first));
  const [isContentFocused, setIsContentFocused] = useState(false);
  const [formats, setFormats] = useState<TextFormat[]>([]);
  /** Why the toolbar shows the text styles: text is selected, or the member tapped "Text styles". */
  const [styling, setStyling] = useState<'off' | 'selection' | 'tap'>('off');
  // a second change at the same time would start from the old text, and undo the first one
  const [once] = useState(skipWhileRunning);

  const keep = (html: string) => {
    body.current = html;
    setIsSigSelected(checkIfSignatureExists(html));
    onWritten();
  };
  const setContentHTML = (html: string, before?: string) => keep(editor.setContentHTML(html, before));
  const onChange = useLatestCallback(async (html: string) => {
    if (html !== history.current.at(-1)) history.current.push(html);
    keep(html);
  });
  /** Resolves with the current text. Without a ready editor, it's the text that was reported last. */
  const readBody = async () => {
    body.current = (await editor.getContentHtml()) ?? body.current;
    return body.current;
  };
  const onLeft = () => {
    setIsContentFocused(false);
    setStyling('off');
  };

  return {
    ...editor,
    body,
    readBody,
    setContentHTML,
    /** Replaces the text. The member can undo this. */
    forcedContentChange(html: string) {
      setContentHTML(html);
      history.current.push(body.current);
    },
    undo: () =>
      once(async () => {
        const html = await editor.getContentHtml(); // before it responds, the editor reports the latest changes
        const previous = undoContentChanges(history.current, body.current);
        if (previous === undefined) return;
        setContentHTML(previous, html);
        if (body.current !== history.current.at(-1)) history.current.push(body.current);
      }),
    toggleSignature: () =>
      once(async () => {
        try {
          const html = await readBody();
          const changed = ComposerController.newToggleSignature(html, checkIfSignatureExists(html));
          if (html !== history.current.at(-1)) history.current.push(html);
          setContentHTML(changed, html);
          history.current.push(body.current);
        } catch (error) {
          Log.log('We have reached catch! ', error);
        }
      }),

    isSigSelected,
    isContentFocused,
    formats,
    stylingOn: styling !== 'off',
    alternateStyling: () => setStyling(styling === 'off' ? 'tap' : 'off'),
    /** Call this when the focus moves to the subject. */
    onLeft,

    timesLost: beginning.timesLost,
    onPageLost() {
      editor.onGone();
      onLeft();
      setBeginning({html: body.current, timesLost: beginning.timesLost + 1});
    },
    pageProps: {
      ref: editor.page,
      html: beginning.html,
      onReady: useLatestCallback(editor.onReady),
      onAnswer: useLatestCallback(editor.onAnswer),
      onChange,
      onFocus: useLatestCallback(async () => setIsContentFocused(true)),
      onSelect: useLatestCallback(async (text: string, atCaret: TextFormat[]) => {
        setFormats(before => (before.join() === atCaret.join() ? before : atCaret));
        if (text) setStyling(now => (now === 'off' ? 'selection' : now));
        else setStyling(now => (now === 'selection' ? 'off' : now));
      }),
    },
  };
}
