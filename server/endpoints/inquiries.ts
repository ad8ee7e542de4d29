/*
 * Lets members read the inquiry of a project and react to the reply suggested in it. Reactions
 * name only the suggestion, so `suggestionFor` finds the inquiry around it and checks access
 * through its project before `react` writes anything.
 */
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {type Inquiry, inquiries, inquiryResponse, type Suggestion} from '../records/inquiries';
import {ownProjectFor} from './access';

export function suggestionFor(call: Call, id: string) {
  const inquiry = call.records.first(inquiries, {'auto_suggestion._id': id});
  if (!inquiry?.auto_suggestion) throw notFound('This reply');
  // Called for its refusal alone; the returned project isn't needed.
  ownProjectFor(call, inquiry.project_id);
  return inquiry as Inquiry & {auto_suggestion: Suggestion};
}

function react(call: Call, id: string, reaction: Partial<Suggestion>) {
  const {_id, auto_suggestion} = suggestionFor(call, id);
  // The suggestion is saved as a whole, so its other fields have to be copied along with the
  // reaction.
  call.records.change(inquiries, _id, {auto_suggestion: {...auto_suggestion, ...reaction}});
  return {};
}

export const inquiryEndpoints = forMembers({
  'GET fetch_inquiry_by_workspace/:project': call => {
    const inquiry = call.records.first(inquiries, {project_id: ownProjectFor(call)._id});
    // A project without an inquiry gets a message in a normal response body, and doesn't raise a
    // `notFound`.
    return inquiry ? inquiryResponse(inquiry) : {error_message: 'inquiry not found'};
  },
  'POST inquiry_auto_suggestion_reaction/:suggestion/:reaction{like|dislike}': call =>
    react(call, call.params.suggestion, {reaction: call.params.reaction as Suggestion['reaction']}),
  'POST inquiry_auto_suggestion_reaction_text': call =>
    react(call, call.input.text('suggestion_id'), {reaction_text: call.input.textOr('reaction_text', '')}),
});
