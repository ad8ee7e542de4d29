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

/** The text of the letter as it is written: how it began, what it was before, how its words at the caret look. */
export function useEmailText(start: () => string, onWritten: () => void) {
  const editor = useComposerEditor();
  const [first] = useState(() => cleanEmailHtml(start()));
  /** As it was last reported or set. */
  const body = useRef(first);
  /** For the editor's page. When a phone is short of memory it ends the page, and another one takes its place. */
  const [beginning, setBeginning] = useState({html: first, timesLost: 0});
  const history = useRef([first]);
  const [isSigSelected, setIsSigSelected] = useState(() => checkIfSignatureExists(first));
  const [isContentFocused, setIsContentFocused] = useState(false);
  const [formats, setFormats] = useState<TextFormat[]>([]);
  /** Off, on because words are selected, or on until the member turns it off. */
  const [styling, setStyling] = useState<'off' | 'selection' | 'tap'>('off');
  const [once] = useState(skipWhileRunning); // a second change would begin with the letter before the first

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
  /** The letter at this very moment; what was reported last while there is no editor. */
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
    /** Can be undone. */
    forcedContentChange(html: string) {
      setContentHTML(html);
      history.current.push(body.current);
    },
    undo: () =>
      once(async () => {
        const html = await editor.getContentHtml(); // the page reports the last words before it answers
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
    /** The subject has the focus now. */
    onLeft,

    timesLost: beginning.timesLost,
    onPageLost() {
      editor.onGone();
      onLeft();
      setBeginning({html: body.current, timesLost: beginning.timesLost + 1});
    },
    /** For the editor's page. */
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
