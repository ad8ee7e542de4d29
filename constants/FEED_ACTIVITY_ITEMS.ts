/**
 * Describes how activity events from the server are turned into flat fields for the app. Small
 * fragments of path-to-name pairs are spread together, `mappings` turns the result into a list,
 * and FEED_ACTIVITY_ITEMS files that list under an object type and an event. Classic files and
 * smart files use separate fragments, because their paths and field names differ. Several events
 * point to the same list, so changing such a list in place affects them all.
 */
type Mapping = {srcKey: string; destKey: string};

/**
 * Turns pairs into rows in the order written: `{'user.full_name': 'userFullName'}` gives
 * `[{srcKey: 'user.full_name', destKey: 'userFullName'}]`. Since the paths are object keys, a path
 * can have one destination per list; if two fragments share a path, the later one decides.
 */
const mappings = (paths: Record<string, string>): Mapping[] =>
  Object.entries(paths).map(([srcKey, destKey]) => ({srcKey, destKey}));

/**
 * Carries the name alone; use PERSON where the user's id is needed too.
 */
const ACTOR = {'user.full_name': 'userFullName'};
/**
 * The id is included so that the activity refers to a particular file and not just to its title.
 */
const TITLED_FILE = {'workspace_file.file_title': 'fileTitle', 'workspace_file._id': 'fileId'};

/**
 * Shared by 'paid' and 'set_as_paid' for classic files. The tip arrives as `tip_paid` and becomes
 * `tip`, whereas smart files call it `gratuity`.
 */
const filePaid = mappings({
  'payment.index': 'paymentIndex',
  'payment.amount': 'amount',
  'payment.tip_paid': 'tip',
  'payment.count_description': 'countDescription',
  ...ACTOR,
  ...TITLED_FILE,
});
/**
 * Has two people: the one who acted and the one who was added or assigned.
 */
const personAdded = mappings({...ACTOR, 'target.full_name': 'targetFullName'});

/**
 * Shared by scheduled, updated and canceled meetings. The acting user comes from top-level
 * `performing_user_*` fields here, not from a nested `user` object.
 */
const meeting = mappings({
  'calendar_item._id': 'id',
  'calendar_item.description': 'description',
  'calendar_item.all_day': 'allDay',
  'calendar_item.title': 'title',
  'calendar_item.date_start': 'dateStart',
  'calendar_item.date_end': 'dateEnd',
  'calendar_item.date_time_start': 'dateTimeStart',
  'calendar_item.date_time_end': 'dateTimeEnd',
  'calendar_item.event_id': 'eventId',
  'calendar_item.workspace_id': 'workspaceId',
  'calendar_item.location': 'location',
  'calendar_item.phone_call_number': 'phoneCallNumber',
  'calendar_item.timezone': 'timezone',
  'calendar_item.type': 'type',
  'calendar_item.video_conference_type': 'videoConferenceType',
  'calendar_item.video_meeting_id': 'videoMeetingId',
  'calendar_item.video_meeting_link': 'videoMeetingLink',
  performing_user_name: 'userFullName',
  performing_user_id: 'userId',
});

/**
 * `on_object_id` is the smart file's id here, but 'promotion_purchased' maps the same path to
 * `onObjectId`.
 */
const SMART_FILE = {on_object_id: 'flowId', title: 'title'};
const PERSON = {'user._id': 'userId', 'user.full_name': 'userFullName'};
/**
 * These paths use camel case inside `payment`, unlike the snake case of classic files, so the two
 * sets of payment fragments cannot be swapped.
 */
const PAYMENT_DETAILS = {
  'payment.countDescription': 'countDescription',
  'payment.tipPaid': 'gratuity',
  'payment.totalPaymentsCount': 'totalPaymentsCount',
  'payment.paymentMethodType': 'paymentMethod',
  'payer.fullName': 'payerFullName',
};
/**
 * Kept apart from PAYMENT_DETAILS so that a refund can place its own amount right after it.
 */
const AMOUNT = {'payment.amount': 'paymentAmount'};

const smartFile = mappings({...SMART_FILE, ...PERSON});
/**
 * Serves pending, paid, marked as paid and unmarked payments, so a field added here reaches those
 * four events.
 */
const smartFilePayment = mappings({...SMART_FILE, ...PERSON, ...AMOUNT, ...PAYMENT_DETAILS});
/**
 * Keeps both amounts: for a payment of 100 with 40 refunded, `paymentAmount` is 100 and
 * `refundedAmount` is 40.
 */
const smartFileRefund = mappings({
  ...SMART_FILE,
  ...PERSON,
  ...AMOUNT,
  'payment.refundedAmount': 'refundedAmount',
  ...PAYMENT_DETAILS,
});
/**
 * Serves both the first selection of a service and later changes to it; `status` is passed on with
 * the item's count and price.
 */
const serviceSelected = mappings({
  ...SMART_FILE,
  ...PERSON,
  count: 'count',
  price: 'price',
  item_title: 'itemTitle',
  status: 'status',
});

/** Maps paths in the server's response to names of fields in the app, by the type of the object and the event. */
export const FEED_ACTIVITY_ITEMS: Record<string, Record<string, Mapping[] | undefined> | undefined> = {
  payment: {
    paid: filePaid,
    set_as_paid: filePaid,
    reminder_sent: mappings({...ACTOR, 'target.full_name': 'targetFullName', 'workspace_file._id': 'fileId'}),
    refund: mappings({...ACTOR, 'payment.amount': 'amount', 'payment.tip_paid': 'tip', ...TITLED_FILE}),
    partial_refund: mappings({...ACTOR, 'payment.amount': 'amount', ...TITLED_FILE}),
    pending: mappings({
      ...ACTOR,
      'payment.amount': 'amount',
      'payment.tip_paid': 'tip',
      ...TITLED_FILE,
      'payment.count_description': 'countDescription',
      'payment.payment_method_type': 'paymentMethodType',
    }),
  },
  couple_card: {
    added_user: personAdded,
    assigned_user: personAdded,
    pvl_request: mappings({'user.fullName': 'userFullName'}),
  },
  brochure: {
    selected_brochure_proposal: mappings({
      ...ACTOR,
      'selected_brochure_proposal.title': 'selectedProposalTitle',
      'selected_brochure_proposal.file_title': 'fileTitle',
      'workspace._id': 'workspaceId',
      proposal_created_id: 'proposalFileId',
    }),
  },
  questionnaire: {
    questionnaire_submitted: mappings({
      ...ACTOR,
      'questionnaire.title': 'selectedProposalTitle',
      'questionnaire.file_title': 'fileTitle',
      'workspace._id': 'workspaceId',
    }),
  },
  signature: {signed: mappings({...ACTOR, ...TITLED_FILE})},
  calendar_item: {meeting_canceled: meeting, meeting_scheduled: meeting, meeting_updated: meeting},
  workspace_file: {
    promotion_purchased: mappings({
      amount: 'amount',
      value: 'value',
      promo_name: 'promoName',
      voucher_code: 'voucherCode',
      currency: 'currency',
      discount: 'discount',
      discount_type: 'discountType',
      on_object_id: 'onObjectId',
      ...ACTOR,
    }),
  },
  flow: {
    flow_published: smartFile,
    flow_deleted: smartFile,
    flow_viewed: smartFile,
    flow_submitted: smartFile,
    flow_completed: mappings({...SMART_FILE, recompleted: 'recompleted', ...PERSON}),
    flow_signature_collected: mappings({
      ...SMART_FILE,
      client_signatures_left_count: 'clientSignaturesLeftCount',
      ...PERSON,
    }),
    flow_countersign_ready: mappings({...SMART_FILE, missing_member_sign_data: 'missingMemberSignData', ...PERSON}),
    flow_contract_complete: smartFile,
    flow_service_selected: serviceSelected,
    flow_service_selection_changes: serviceSelected,
    pending: smartFilePayment,
    paid: smartFilePayment,
    refund: smartFileRefund,
    mark_as_paid: smartFilePayment,
    undo_mark_as_paid: smartFilePayment,
    mark_as_refund: smartFileRefund,
  },
};
