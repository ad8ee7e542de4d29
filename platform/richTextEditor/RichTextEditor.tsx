'use dom';

import DOMPurify from 'dompurify';
import {useDOMImperativeHandle} from 'expo/dom';
import {type Ref, useEffect, useRef} from 'react';
import Squire from 'squire-rte';
import {replaceHtml, showCaret} from './caret';
import {withTyped} from './changes';
import {addLineBelowTable, withoutLineBelowTable} from './lineBelowTable';
import type {EditorPage, EditorPageEvents, TextFormat} from './types';

interface RichTextEditorProps extends EditorPageEvents {
  ref: Ref<EditorPage>;
  html: string;
  placeholder: string;
  /** The name of the text, for screen readers. */
  label: string;
  /** The selectors begin with the class "letter". */
  css: string;
  /** Properties of the web view in which the editor runs on phones. */
  dom?: object;
}

const PAUSE_MS = 500;

/** The package's type doesn't accept functions whose parameters have their own types. */
const usePageHandle = useDOMImperativeHandle as (ref: Ref<EditorPage>, create: () => EditorPage, keys: []) => void;

const ownCss = `
  .letter {
    box-sizing: border-box; min-height: 100%; padding: 16px 14px 24px; outline: none; overflow-wrap: anywhere;
    font: 16px/24px 'proxima nova', sans-serif; color: #131416; -webkit-user-select: text; user-select: text;
  }
  .letter:empty::before, .letter.is-empty > :first-child::before {
    content: var(--placeholder); float: left; height: 0; color: #525660; pointer-events: none;
  }
`;

/**
 * On phones, the editor is a web page of its own, which needs its own font rules. The build copies the fonts of
 * `public/` next to it.
 */
const fontCss = [
  ['regular', 400],
  ['bold', 700],
]
  .map(
    ([name, weight]) =>
      `@font-face { font-family: 'proxima nova'; src: url(fonts/figtree-${name}.woff2); font-weight: ${weight}; }`,
  )
  .join('');

/** The HTML itself is never empty, because the editor always keeps an empty line. */
const isEmpty = (root: HTMLElement) =>
  !root.textContent?.replace(/\u200b/g, '').trim() && !root.querySelector('img, hr, table');

const htmlOf = (editor?: Squire) =>
  editor && !isEmpty(editor.getRoot()) ? withoutLineBelowTable(editor.getHTML()) : '';

/** Removes scripts, and style sheets, which would also change the app around the editor. */
const sanitize = (html: string) =>
  document.importNode(
    DOMPurify.sanitize(html, {ADD_ATTR: ['contenteditable'], FORBID_TAGS: ['style'], RETURN_DOM_FRAGMENT: true}),
    true,
  );

const FORMATS: Record<Exclude<TextFormat, 'clear'>, string> = {bold: 'B', underline: 'U', list: 'UL'};

const toggles: Record<TextFormat, (editor: Squire) => unknown> = {
  bold: editor => (editor.hasFormat('B') ? editor.removeBold() : editor.bold()),
  underline: editor => (editor.hasFormat('U') ? editor.removeUnderline() : editor.underline()),
  list: editor => (editor.hasFormat('UL') ? editor.removeList() : editor.makeUnorderedList()),
  clear: editor => editor.removeAllFormatting(),
};

/** If the caret is in a link, selects the whole link, so that the new link replaces it. */
function placeOfLink(place: Range) {
  const {startContainer: start} = place;
  const link = (start instanceof Element ? start : start.parentElement)?.closest('.letter a');
  if (link) place.selectNode(link);
  return place;
}

export default function RichTextEditor({ref, html, placeholder, label, css, dom: _, ...events}: RichTextEditorProps) {
  const root = useRef<HTMLDivElement>(null);
  const editor = useRef<Squire>(undefined);
  const caret = useRef<Range>(undefined);
  /** The HTML that the app has set, or that was reported to it last. */
  const known = useRef('');
  /** Reports a change at once, instead of after the next pause in typing. */
  const reportNow = useRef<() => void>(undefined);
  const latest = useRef(events);
  latest.current = events;

  // Must come before the effect that calls `onReady`: on phones, the app couldn't call these functions before they are
  // set.
  usePageHandle(
    ref,
    () => ({
      setHtml(email, before) {
        if (editor.current && before !== undefined) {
          replaceHtml(editor.current, withTyped(before, email, htmlOf(editor.current)));
        } else if (editor.current) {
          addLineBelowTable(editor.current.setHTML(email));
          editor.current.moveCursorToEnd();
          known.current = htmlOf(editor.current);
        }
        root.current?.classList.toggle('is-empty', isEmpty(root.current));
      },
      focus: () => void editor.current?.focus(),
      blur: () => void editor.current?.blur(),
      format(format) {
        if (editor.current) toggles[format](editor.current.focus());
      },
      keepCaret() {
        caret.current = editor.current?.getSelection().cloneRange();
      },
      insertLink(url, words) {
        const link = document.createElement('a');
        link.href = url;
        link.textContent = words;
        if (caret.current) editor.current?.setSelection(placeOfLink(caret.current));
        caret.current = undefined;
        if (editor.current) showCaret(editor.current.focus().insertHTML(link.outerHTML));
      },
      ask(question, what) {
        reportNow.current?.();
        const answer = what === 'html' ? htmlOf(editor.current) : (editor.current?.getSelectedText() ?? '');
        void latest.current.onAnswer(question, answer);
      },
    }),
    [],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first text comes as a property
  useEffect(() => {
    const element = root.current as HTMLDivElement;
    const squire = new Squire(element, {sanitizeToDOMFragment: sanitize});
    editor.current = squire;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const showHint = () => element.classList.toggle('is-empty', isEmpty(element));
    const report = () => {
      if (!timer) return;
      clearTimeout(timer);
      timer = undefined;
      const email = htmlOf(squire);
      if (email === known.current) return;
      known.current = email;
      void latest.current.onChange(email);
    };
    reportNow.current = report;
    let isTextSelected = false;
    const onSelect = () => {
      const formats = (Object.keys(FORMATS) as (keyof typeof FORMATS)[]).filter(key => squire.hasFormat(FORMATS[key]));
      const text = squire.getSelectedText();
      isTextSelected = text !== '';
      void latest.current.onSelect(text, formats);
    };
    squire.addEventListener('input', () => {
      showHint();
      addLineBelowTable(squire);
      // The editor package doesn't notice when a phone's keyboard deletes the selected text.
      if (isTextSelected && !squire.getSelectedText()) onSelect();
      if (document.activeElement === element) showCaret(squire);
      clearTimeout(timer);
      timer = setTimeout(report, PAUSE_MS);
    });
    // The editor package doesn't notice when the focus comes back from a field outside of this page.
    element.addEventListener('focus', () => void latest.current.onFocus());
    for (const event of ['select', 'cursor', 'pathChange']) squire.addEventListener(event, onSelect);
    document.addEventListener('visibilitychange', report);
    // A tap on a link, for example in the signature, must not leave the editor.
    element.addEventListener('click', event => event.preventDefault());

    if (html) addLineBelowTable(squire.setHTML(html));
    known.current = htmlOf(squire);
    showHint();
    void latest.current.onReady();
    return () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', report);
      squire.destroy();
    };
  }, []);

  return (
    <div style={{position: 'absolute', inset: 0, overflow: 'auto', contain: 'strict'}}>
      <style>{(process.env.EXPO_DOM_HOST_OS ? fontCss : '') + ownCss + css}</style>
      {/* biome-ignore lint/a11y/useSemanticElements: a text area holds no formatted text */}
      <div
        ref={root}
        className="letter"
        role="textbox"
        tabIndex={0}
        aria-multiline
        aria-label={label}
        style={{'--placeholder': JSON.stringify(placeholder)} as object}
      />
    </div>
  );
}
