import {useRef, useState} from 'react';
import {cleanEmailHtml} from '@/core/cleanEmailHtml';
import {toFullUrl} from '@/core/common/webAddress';
import type {EditorPage, EditorPageEvents, TextFormat} from '@/platform/richTextEditor/types';

type Question = Parameters<EditorPage['ask']>[1];

/** Controls the text editor of the email. The editor may run in a web view, so its responses are asynchronous. */
export function useComposerEditor() {
  const page = useRef<EditorPage>(null);
  const isReady = useRef(false);
  /** The HTML that was set before the editor was ready. */
  const early = useRef<string>(undefined);
  const ready = () => (isReady.current ? page.current : null);
  const [questions] = useState(() => new Map<number, (answer?: string) => void>());

  /** Resolves with `undefined` if the editor isn't ready. */
  const ask = (what: Question) =>
    new Promise<string | undefined>(resolve => {
      const asked = ready();
      if (!asked) return resolve(undefined);
      const number = questions.size ? Math.max(...questions.keys()) + 1 : 0;
      questions.set(number, resolve);
      asked.ask(number, what);
    });

  const onAnswer: EditorPageEvents['onAnswer'] = async (number, answer) => {
    questions.get(number)?.(answer);
    questions.delete(number);
  };

  return {
    page,
    async onReady() {
      isReady.current = true;
      if (early.current !== undefined) page.current?.setHtml(early.current);
      early.current = undefined;
    },
    /** Call this when the editor's process has ended. Open requests to it resolve with `undefined`. */
    onGone() {
      isReady.current = false;
      page.current = null; // otherwise the ref would still have the old editor
      for (const answer of questions.values()) answer(undefined);
      questions.clear();
    },
    onAnswer,
    getContentHtml: () => ask('html'),
    getSelectedText: () => ask('selection'),
    /** Removes scripts. If `html` is a changed version of the current text, pass the current text as `before`. */
    setContentHTML(html: string, before?: string) {
      const clean = cleanEmailHtml(html);
      if (ready()) page.current?.setHtml(clean, before);
      else early.current = clean;
      return clean;
    },
    focusContent: () => ready()?.focus(),
    blurContentEditor: () => ready()?.blur(),
    prepareInsert: () => ready()?.keepCaret(),
    insertLink: (url: string, title = url) => ready()?.insertLink(toFullUrl(url), title),
    format: (format: TextFormat) => ready()?.format(format),
  };
}
