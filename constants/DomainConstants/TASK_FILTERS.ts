/*
 * Describes the filters of the task list. `optionText` is the short wording for choosing a filter
 * and `titleText` the longer one for a heading, so 'overdue' gives "Overdue" and "Overdue tasks".
 * Two filters stand out by label colour: 'today' is blue with white text and 'overdue' is orange;
 * the others are grey.
 */
import {Colors} from '../Colors';

export const TASK_FILTERS = [
  {key: 'all', optionText: 'All', titleText: 'All tasks', labelColor: Colors.GREY._FOUR, textColor: Colors.BLACK._TWO},
  {
    key: 'today',
    optionText: 'Today',
    titleText: "Today's tasks",
    labelColor: Colors.BLUE._THREE,
    textColor: Colors.WHITE._ONE,
  },
  {
    key: 'this_week',
    optionText: 'This week',
    titleText: "This week's tasks",
    labelColor: Colors.GREY._FOUR,
    textColor: Colors.BLACK._TWO,
  },
  {
    key: 'overdue',
    optionText: 'Overdue',
    titleText: 'Overdue tasks',
    labelColor: Colors.ORANGE._TWO,
    textColor: Colors.BLACK._TWO,
  },
  {
    key: 'approvals',
    optionText: 'Approvals',
    titleText: 'Task approvals',
    labelColor: Colors.GREY._FOUR,
    textColor: Colors.BLACK._TWO,
  },
  {key: 'tasks', optionText: 'Tasks', titleText: 'Tasks', labelColor: Colors.GREY._FOUR, textColor: Colors.BLACK._TWO},
  {
    key: 'completed',
    optionText: 'Completed',
    titleText: 'Completed tasks',
    labelColor: Colors.GREY._FOUR,
    textColor: Colors.BLACK._TWO,
  },
] as const;
