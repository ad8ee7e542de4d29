/*
 * Builds the texts for new and hot inquiries from the notification's data. A hot inquiry is first
 * sorted into a subtype, which selects a reason and an icon; without one, a waiting AI reply or
 * the day of the event decides the wording. The day is optional in each text, so the sentences are
 * put together to read well without it.
 */
import {determineHotLeadSubtype} from '@/controllers/LeadForms/determineHotLeadSubtype';
import {eventDay, type NotificationData, recordOf, textOf} from './notificationData';

const clientOf = (data: NotificationData) => textOf(data, 'fullName', 'clientName') || 'your client';

/** " for Jun 5, 2024", or an empty text if the client hasn't named a day. */
function forDay(data: NotificationData) {
  const {text} = eventDay(data);
  // `&&` hands back the empty text itself, so the result can be joined to a sentence without a
  // check.
  return text && ` for ${text}`;
}

const aiReply = (data: NotificationData) =>
  `A personalized AI reply is ready and waiting to be sent to ${clientOf(data)}`;

export function getNewInquiryMessage(data: NotificationData) {
  if (data.autoSuggestion) return `${aiReply(data)}${forDay(data)}.`;
  const {text, isDate} = eventDay(data);
  if (!text) return 'New inquiry';
  // A day that isn't a real date is quoted as the client's own words: Inquiry for "next summer".
  return `Inquiry for ${isDate ? text : `"${text}"`}`;
}

/**
 * Taken from the function's result, so a new subtype there fails the type check until `REASONS`
 * covers it.
 */
type Subtype = NonNullable<ReturnType<typeof determineHotLeadSubtype>>;

/** The reasons why the member should reply to an inquiry quickly. */
const REASONS: Record<Subtype, {icon: string; text(data: NotificationData): string}> = {
  both: {
    icon: 'hot-lead-b',
    // Two wordings, because the sentence without a day needs "they'll book" to sound complete.
    text: data =>
      eventDay(data).text
        ? `there's a strong chance of a high-value project${forDay(data)}`
        : "there's a strong chance they'll book a high-value project",
  },
  cvr_referral: {
    icon: 'hot-lead-a',
    text: data => `they're a referral with a really high chance of booking${forDay(data)}`,
  },
  revenue_budget: {
    icon: 'hot-lead-c',
    text: data => {
      const budget = textOf(recordOf(data.hotLead), 'budget');
      return `they're interested in booking a high-value project budgeted at up to ${budget}${forDay(data)}`;
    },
  },
  cvr: {icon: 'hot-lead-a', text: data => `there's a really high chance they'll book${forDay(data)}`},
  revenue: {
    icon: 'hot-lead-c',
    text: data => `they're interested in booking a high-value project${forDay(data)}`,
  },
};

export const hotLeadOf = (data: NotificationData) => determineHotLeadSubtype(recordOf(data.hotLead));

export function getNewHotInquiryData(data: NotificationData) {
  const subtype = hotLeadOf(data);
  // The subtype goes before the AI reply: if both are there, the reply isn't mentioned.
  if (subtype) {
    const {icon, text} = REASONS[subtype];
    return {icon, message: `Get back to ${clientOf(data)}—${text(data)}.`};
  }
  if (data.autoSuggestion) {
    // No icon is returned here, so the row's icon is undefined.
    return {message: `${aiReply(data)}. There’s a really strong chance they’ll book${forDay(data)}.`};
  }
  const {text} = eventDay(data);
  return {icon: 'hot-lead-a', message: text ? `Hot inquiry for ${text}` : 'New hot inquiry'};
}
