/*
 * Lists the notification types that the app knows by the texts the server uses, and derives their
 * union type from the table. A separate constant holds an id for the notifications tab.
 */
import type {ValueOf} from './ValueOf';

/** The server may send other types, too. */
export const NotificationTypes = {
  FlowServiceSelected: 'flow_service_selected',
  FlowServiceSelectionChanges: 'flow_service_selection_changes',
  FlowAutomaticallyCreatedBySelectedService: 'flow_automatically_created_by_selected_service',
  FlowCompleted: 'flow_completed',
  FlowSubmitted: 'flow_submitted',
  FlowViewed: 'flow_viewed',
  FlowSignatureCollected: 'flow_signature_collected',
  FlowCountersignReady: 'flow_countersign_ready',
  FlowAwaitingCountersign: 'flow_awaiting_countersign',
  FlowContractComplete: 'flow_contract_complete',
  FlowPaymentReceived: 'flow_payment_received',
  NewInquiry: 'new_inquiry',
  NewHotInquiry: 'new_hot_inquiry',
  NewFeedMessage: 'new_feed_message',
  SessionScheduled: 'session_scheduled',
  SessionRescheduled: 'session_rescheduled',
  SessionCanceled: 'session_canceled',
  PaymentReceived: 'payment_received',
  BrochurePackageSelected: 'brochure_package_selected',
  AgreementSigned: 'agreement_signed',
  QuestionnaireSubmitted: 'questionnaire_submitted',
  ProposalViewed: 'proposal_viewed',
  NetworkConnectionRequest: 'network_connection_request',
  NetworkConnectionApproval: 'network_connection_approval',
  HyperRelevantOpportunity: 'hyper_relevant_opportunity',
  ReaderCommentOnOpportunity: 'reader_comment_on_opportunity',
  AuthorCommentOnOpportunity: 'author_comment_on_opportunity',
  ConnectionPostedOpportunity: 'connection_posted_opportunity',
  ProjectTask: 'project_task',
  GeneralTask: 'general_task',
  YearInReview: 'year_in_review',
  PublicFlowSubmitted: 'public_flow_submitted',
  FinanceAppExpense: 'finance_app_expense',
} as const;

/**
 * Covers only the types in the table. As the server may send others, a received text isn't proven
 * to be a NotificationType until it has been compared with these values, and a switch over them
 * still needs a default branch. Similar texts are distinct members: 'payment_received' and
 * 'flow_payment_received' don't match each other.
 */
export type NotificationType = ValueOf<typeof NotificationTypes>;

/**
 * Kept out of the table so that it doesn't become a member of NotificationType.
 */
export const NOTIFICATIONS_TAB_COMPONENT = 'notifications_tab_component';
