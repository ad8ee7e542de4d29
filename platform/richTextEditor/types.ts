export type TextFormat = 'bold' | 'underline' | 'list' | 'clear';

/** On phones the editor runs in a web view, so these functions can't return anything. */
export type EditorPage = {
  /**
   * With `before`, `html` is a newer version of this text: the caret stays where it is, and text that was typed since
   * is kept.
   */
  setHtml(html: string, before?: string): void;
  focus(): void;
  blur(): void;
  format(format: TextFormat): void;
  /** Remembers the position of the caret for `insertLink`, because the focus moves to another field in between. */
  keepCaret(): void;
  insertLink(url: string, text: string): void;
  /** Calls `onAnswer` with the same number and the HTML or the selected text. */
  ask(question: number, what: 'html' | 'selection'): void;
};

/** On phones, these functions are called through the web view's bridge, so their arguments must be plain values. */
export interface EditorPageEvents {
  onReady(): Promise<void>;
  /** Called with the HTML when the member pauses typing or leaves the app. */
  onChange(html: string): Promise<void>;
  onSelect(text: string, formats: TextFormat[]): Promise<void>;
  onFocus(): Promise<void>;
  onAnswer(question: number, text: string): Promise<void>;
}
