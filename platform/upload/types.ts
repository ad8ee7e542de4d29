export interface FilePart {
  path: string;
  name: string;
  type: string;
}

export interface UploadRequest {
  url: string;
  /** In this order. */
  parts: [name: string, value: string | FilePart][];
  /** Counts the whole request, so `written` may pass the size of the file. */
  onProgress?(written: number, total: number): void;
}

export interface Upload {
  /** Rejects when the transfer breaks off or is cancelled; every answer counts, whatever its status. */
  completion: Promise<{status: number; body: string}>;
  cancel(): void;
}
