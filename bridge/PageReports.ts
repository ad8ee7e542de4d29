/** A picture as the hosted page reports it. */
export interface ReportedPicture {
  readonly _id?: string;
  readonly url?: string;
  // biome-ignore lint/suspicious/noExplicitAny: how it is cropped, and where it came from
  readonly [key: string]: any;
}

/** A block as the hosted page reports it. The app adds its name. */
export interface ReportedBlock {
  readonly block_id: string;
  readonly type: string;
  readonly block_name?: string;
  readonly image?: ReportedPicture | null;
  readonly background_image?: ReportedPicture | null;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of block has fields of its own
  readonly [key: string]: any;
}

/** A page of a smart file as the hosted page reports it. */
export interface ReportedPage {
  readonly page_id: string;
  readonly title: string;
  /** Pages sort by it; fractions happen. */
  readonly order: number;
  readonly root_block_id: string;
  readonly background_image?: ReportedPicture | null;
  readonly isValid?: boolean;
  readonly isDeleteDisabled?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: its look, and what it holds
  readonly [key: string]: any;
}
