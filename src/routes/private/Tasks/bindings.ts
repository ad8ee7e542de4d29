/**
 * Maps the names of the task screens to their loaders. Each load imports its module only when it
 * is called and picks the component out of it.
 */
export const tasksBindings = {
  ProjectTasks: {
    load: () => import('./ProjectTasks/ProjectTasks').then(module => module.ProjectTasks),
  },
  Tasks: {load: () => import('./Tasks/Tasks').then(module => module.Tasks)},
  TasksFilter: {load: () => import('./TasksFilter/TasksFilter').then(module => module.TasksFilter)},
  CreateTask: {
    load: () => import('./CreateTask/CreateTask').then(module => module.CreateTask),
  },
  TasksAssigneeListActionSheet: {
    load: () => import('./TasksAssigneeList/TasksAssigneeList').then(module => module.TasksAssigneeList),
  },
} as const;
