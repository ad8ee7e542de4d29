/**
 * Lists the kinds of block with a title and two flags, `isMove` and `isDelete`, for each. An entry
 * is identified by `type` together with `compositionType`, because `container_block` occurs twice.
 */
interface BlockRule {
  type: string;
  /**
   * Set only where `type` alone is ambiguous: `container_block` is "Layouts" with `default` and
   * "Company info" with `company_info`.
   */
  compositionType?: string;
  /**
   * Not unique, so it can't serve as a key: the payment schedule and the recurring schedule have
   * the same title.
   */
  title: string;
  isMove: boolean;
  /**
   * Independent of `isMove`: `invoice_service_item_block` has `isDelete` true although its
   * `isMove` is false.
   */
  isDelete: boolean;
}

/**
 * A search by `type` alone stops at the first match, which for `container_block` is the `default`
 * entry.
 */
export const _BLOCK_TYPE: readonly BlockRule[] = [
  {type: 'container_block', compositionType: 'default', title: 'Layouts', isMove: true, isDelete: true},
  {type: 'container_block', compositionType: 'company_info', title: 'Company info', isMove: true, isDelete: true},
  {type: 'text_block', title: 'Text', isMove: true, isDelete: true},
  {type: 'image_block', title: 'Image', isMove: true, isDelete: true},
  {type: 'invoice_service_item_block', title: 'Edit item image', isMove: false, isDelete: true},
  {type: 'contract_block', title: 'Contract', isMove: true, isDelete: true},
  {type: 'contract_html_block', title: 'Content', isMove: false, isDelete: false},
  {type: 'signature_block', title: 'Signature', isMove: true, isDelete: true},
  {type: 'spacer_block', title: 'Divider', isMove: true, isDelete: true},
  {type: 'field', title: 'Smart Field', isMove: false, isDelete: false},
  {type: 'payments_recap', title: 'Payments recap', isMove: false, isDelete: false},
  {type: 'services_recap', title: 'Services recap', isMove: false, isDelete: false},
  {type: 'question_block', title: 'Question', isMove: true, isDelete: true},
  {type: 'video_block', title: 'Video', isMove: true, isDelete: true},
  {type: 'social_block', title: 'Social', isMove: true, isDelete: true},
  {type: 'invoice_container_block', title: 'Invoice', isMove: false, isDelete: false},
  {type: 'charge_container_block', title: 'Payment', isMove: false, isDelete: false},
  {type: 'service_selection_item_block', title: 'Edit invoice items', isMove: false, isDelete: false},
  {type: 'payment_schedule_block', title: 'Edit payment schedule', isMove: false, isDelete: false},
  {type: 'recurring_schedule_block', title: 'Edit payment schedule', isMove: false, isDelete: false},
  {type: 'schedule_container_block', title: 'Scheduler', isMove: true, isDelete: true},
];
