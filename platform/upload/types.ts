export interface FilePart {
  path: string;
  name: string;
  type: string;
}

export interface UploadRequest {
  url: string;
  /** In the order in which they are sent. */
  parts: [name: string, value: string | FilePart][];
  /** Counts the whole request, so `written` may pass the size of the file. */
  onProgress?(written: number, total: number): void;
}

export interface Upload {
  /** Rejects when the upload fails or is cancelled. Resolves with each response of the server, whatever its status. */
  completion: Promise<{status: number; body: string}>;
  cancel(): void;
}
