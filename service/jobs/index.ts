import type {Call} from '../http/endpoints';
import {rewriteReply} from './rewriteReply';

/** What can be done as a pending task, by its type; the input is the task's data. */
export const jobs: Record<string, (call: Call) => unknown> = {
  auto_suggest_edit: rewriteReply,
};
