export type TextFormat = 'bold' | 'underline' | 'list' | 'clear';

/** What the page of the editor can be told. On the phone it lives in a web view, so nothing comes back at once. */
export type EditorPage = {
  /** With `before` it is the same letter, changed: the caret and what was typed since `before` stay. */
  setHtml(html: string, before?: string): void;
  focus(): void;
  blur(): void;
  format(format: TextFormat): void;
  /** Keeps the place of the caret for the next link, wherever the focus goes meanwhile. */
  keepCaret(): void;
  insertLink(url: string, text: string): void;
  /** `onAnswer` brings the letter or the selected words, under the same number. */
  ask(question: number, what: 'html' | 'selection'): void;
};

/** Functions are reached through the web view's bridge: they may only take plain values. */
export interface EditorPageEvents {
  onReady(): Promise<void>;
  /** The letter, when the member pauses or leaves the app. */
  onChange(html: string): Promise<void>;
  onSelect(text: string, formats: TextFormat[]): Promise<void>;
  onFocus(): Promise<void>;
  onAnswer(question: number, text: string): Promise<void>;
}
