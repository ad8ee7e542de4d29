/**
 * Describes an account by its feature flags, optional segment and trial start.
 */
export type Account = {
  _id: string;
  enable_flow_flag: boolean;
  block_files_flag: boolean;
  card_on_file_enabled: boolean;
  has_multiple_brands: boolean;
  predicted_member_segment?: string;
  trial: {start_date: string};
};
