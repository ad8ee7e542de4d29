import {refundPayment} from '../endpoints/refunds';
import type {Call} from '../http/endpoints';
import {publishFlow} from './publishFlow';
import {rewriteReply} from './rewriteReply';
import {sendClassicFile} from './sendClassicFile';
import {shareFlow} from './shareFlow';

/** The functions that run pending tasks, by the type of the task. Their input is the task's data. */
export const jobs: Record<string, (call: Call) => unknown> = {
  auto_suggest_edit: rewriteReply,
  publish_flow: publishFlow,
  refund_payment: refundPayment,
  send_file: sendClassicFile,
  share_flow: shareFlow,
};
