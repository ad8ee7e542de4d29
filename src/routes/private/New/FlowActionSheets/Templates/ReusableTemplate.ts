/** A template as the server lists it, with a summary of its contracts or of its invoice. */
export interface ReusableTemplate {
  readonly _id?: string;
  readonly title?: string;
  /** The folder that contains the template. */
  readonly path?: string;
  readonly thumbnail_image?: object | null;
  readonly action_block_data?: {
    readonly count?: number;
    readonly singular_block_id?: string;
    readonly per_block_data?: readonly TemplateBlock[];
  } | null;
}

export interface TemplateBlock {
  readonly _id?: string;
  readonly page?: {readonly number?: number; readonly title?: string};
  readonly first_line?: string;
}
