import {useRef, useState} from 'react';
import {cleanLetterHtml} from '@/core/cleanLetterHtml';
import {toFullUrl} from '@/core/common/webAddress';
import type {LetterPage, LetterPageEvents, TextFormat} from '@/platform/letterEditor/types';

type Question = Parameters<LetterPage['ask']>[1];

/** The text of the letter. Its page may live in a web view: what is asked is answered a moment later. */
export function useComposerEditor() {
  const page = useRef<LetterPage>(null);
  const [isReady, setIsReady] = useState(false);
  const [questions] = useState(() => new Map<number, (answer: string) => void>());

  /** Nothing while there is no editor. */
  const ask = (what: Question) =>
    new Promise<string | undefined>(resolve => {
      if (!page.current || !isReady) return resolve(undefined);
      const number = questions.size ? Math.max(...questions.keys()) + 1 : 0;
      questions.set(number, resolve);
      page.current.ask(number, what);
    });

  const onAnswer: LetterPageEvents['onAnswer'] = async (number, answer) => {
    questions.get(number)?.(answer);
    questions.delete(number);
  };

  return {
    page,
    isReady,
    onReady: async () => setIsReady(true),
    onAnswer,
    getContentHtml: () => ask('html'),
    getSelectedText: () => ask('selection'),
    /** Whoever wrote it: what runs stays out. */
    setContentHTML(html: string) {
      const clean = cleanLetterHtml(html);
      page.current?.setHtml(clean);
      return clean;
    },
    focusContent: () => page.current?.focus(),
    blurContentEditor: () => page.current?.blur(),
    prepareInsert: () => page.current?.keepCaret(),
    insertLink: (url: string, title = url) => page.current?.insertLink(toFullUrl(url), title),
    format: (format: TextFormat) => page.current?.format(format),
  };
}

export type ComposerEditor = ReturnType<typeof useComposerEditor>;
