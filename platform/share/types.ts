interface ShareOptions {
  /** Of the letter or message that comes of it. */
  subject?: string;
  /** Over Android's choice of apps. */
  dialogTitle?: string;
}

/** Resolves with whether the text was shared, and with nothing where the device does not tell. */
export type ShareText = (text: string, options?: ShareOptions) => Promise<boolean | undefined>;

interface SharedFile {
  /** With its ending. */
  name: string;
  type: string;
  base64: string;
}

export type ShareFile = (file: SharedFile) => Promise<boolean>;
