interface ShareOptions {
  /** Of the letter or message that comes of it. */
  subject?: string;
  /** Over Android's choice of apps. */
  dialogTitle?: string;
}

/** Resolves with false when the member changes their mind, as far as the device tells. */
export type ShareText = (text: string, options?: ShareOptions) => Promise<boolean>;

interface SharedFile {
  /** With its ending. */
  name: string;
  type: string;
  base64: string;
}

export type ShareFile = (file: SharedFile) => Promise<boolean>;
