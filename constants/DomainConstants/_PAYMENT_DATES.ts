/**
 * Lists the ways to set a payment's due date, from immediate to relative to the project.
 */
export const _PAYMENT_DATES = [
  {type: 'upon_receipt', title: 'Upon receipt'},
  {type: 'custom_date', title: 'Custom date'},
  {type: 'smart_date', title: 'Smart date'},
  {type: 'project_date', title: 'Project date'},
  {type: 'mid_project', title: 'Mid project'},
] as const;
