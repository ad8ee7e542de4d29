export interface PickedFile {
  path: string;
  name: string;
  size: number;
  type: string;
}

/** Resolves with no files when the member chooses none. */
export type PickFiles = (options?: {multiple?: boolean; types?: string[]}) => Promise<PickedFile[]>;
