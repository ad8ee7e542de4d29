/**
 * Lists the ways to sort tasks. `index` must stay equal to the row's position, as in
 * SORT_PROJECT_PROPERTIES.
 */
export const SORT_TASK_PROPERTIES = [
  {key: 'description', selectorName: 'Description', displayName: 'DESCRIPTION', label: 'DESCRIPTION', index: 0},
  {key: 'due_date', selectorName: 'Due date', displayName: 'DUE DATE', label: 'DUE DATE', index: 1},
  {key: 'project_name', selectorName: 'Project name', displayName: 'PROJECT NAME', label: 'PROJECT NAME', index: 2},
] as const;
