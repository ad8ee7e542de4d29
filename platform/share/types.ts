interface ShareOptions {
  /** The subject, if the member sends the text as an email. */
  subject?: string;
  /** The title of Android's list of apps. */
  dialogTitle?: string;
}

/** Resolves with true if the text was shared, false if the member cancelled, undefined if the device doesn't say. */
export type ShareText = (text: string, options?: ShareOptions) => Promise<boolean | undefined>;

interface SharedFile {
  /** With its extension. */
  name: string;
  type: string;
  base64: string;
}

export type ShareFile = (file: SharedFile) => Promise<boolean>;
