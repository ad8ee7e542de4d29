export interface ShareOptions {
  /** Of the letter or message that comes of it. */
  subject?: string;
  /** Over Android's choice of apps. */
  dialogTitle?: string;
}
