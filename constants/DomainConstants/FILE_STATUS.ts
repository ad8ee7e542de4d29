/**
 * Holds the status label of a file; 'draft' is the single entry.
 */
export const FILE_STATUS = [{key: 'draft', text: 'Draft'}] as const;
