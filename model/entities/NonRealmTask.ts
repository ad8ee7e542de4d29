import {TASK_SOURCES} from '@/constants/DomainConstants/TASK_SOURCES';
import {TASK_STATUSES} from '@/constants/DomainConstants/TASK_STATUSES';
import {TASK_TYPES} from '@/constants/DomainConstants/TASK_TYPES';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {entityWith} from './base/entityWith';
import {always, whenNotNull, whenPresent} from './base/fields';

export interface TaskPerson {
  id: string;
  name?: string;
  fullName?: string;
  initials?: string;
}

const person = whenPresent({as: (raw: object | null) => raw && toCamelCaseKeys<TaskPerson>(raw)});
const dayKey = (date: Date) => formatWithPattern(date, 'YYYY-MM-DD');

export class NonRealmTask extends entityWith({
  id: always<string>(),
  description: whenNotNull<string>(),
  /** A day such as "2024-03-05", or null for a task without a date. */
  dueDate: whenPresent<string | null>(),
  source: whenNotNull<string>(),
  type: whenNotNull<string>(),
  status: whenNotNull<string>(),
  workspaceId: whenPresent<string | null>(),
  workflowId: whenNotNull<string>(),
  workflowName: whenNotNull<string>(),
  projectName: whenPresent<string | null>(),
  projectId: whenNotNull<string>(),
  assignee: person,
  creator: person,
}) {
  isPending() {
    return this.status === TASK_STATUSES._PENDING;
  }

  isComplete() {
    return this.status === TASK_STATUSES._COMPLETED;
  }

  isDeclined() {
    return this.status === TASK_STATUSES._DECLINED;
  }

  isDueToday() {
    return this.dueDate?.slice(0, 10) === dayKey(new Date());
  }

  isOverdue() {
    return !!this.dueDate && this.dueDate.slice(0, 10) < dayKey(new Date());
  }

  /** Whether the task is a step of an automation. */
  isWorkflowTask() {
    return this.source === TASK_SOURCES._WORKFLOW;
  }

  /** Whether the automation waits for the member's approval before it sends an email or a file. */
  isApprovalTask() {
    return this.isWorkflowTask() && this.type !== TASK_TYPES._TASK;
  }
}
