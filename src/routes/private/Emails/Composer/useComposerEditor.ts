import {useRef, useState} from 'react';
import {cleanEmailHtml} from '@/core/cleanEmailHtml';
import {toFullUrl} from '@/core/common/webAddress';
import type {EditorPage, EditorPageEvents, TextFormat} from '@/platform/richTextEditor/types';

type Question = Parameters<EditorPage['ask']>[1];

/** The text of the letter. Its page may live in a web view: what is asked is answered a moment later. */
export function useComposerEditor() {
  const page = useRef<EditorPage>(null);
  const isReady = useRef(false);
  /** Set before the page was there. */
  const early = useRef<string>(undefined);
  const ready = () => (isReady.current ? page.current : null);
  const [questions] = useState(() => new Map<number, (answer?: string) => void>());

  /** Nothing while there is no editor. */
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
    /** Another page will come, and report itself ready. What this one was asked it will never answer. */
    onGone() {
      isReady.current = false;
      page.current = null; // or the next one would not be named here
      for (const answer of questions.values()) answer(undefined);
      questions.clear();
    },
    onAnswer,
    getContentHtml: () => ask('html'),
    getSelectedText: () => ask('selection'),
    /** Whoever wrote it: what runs stays out. With `before` it is the same letter, changed. */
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
