/*
 * Turns the facts about a file into an upper-case label and its color. Expiry affects the color
 * but not the text.
 */
import {Colors} from '@/constants/Colors';

export interface FileStatusFacts {
  /** Such as "Retainer Paid" or "partially_refunded". */
  fileState?: string;
  fileVersion?: number;
  isDraft?: boolean;
  isMoreThenOneVersion?: boolean;
  isExpired?: boolean;
}

/**
 * The keys are in lower case because the state is lowercased before the lookup. A state that isn't
 * listed, such as "Payment Pending", becomes blue.
 */
const COLOR_OF_STATE: Record<string, string> = {
  draft: Colors.GREY._NINE,
  overdue: Colors._QUILLNEST_RED,
  complete: Colors.GREEN._ONE,
  'retainer paid': Colors.GREEN._ONE,
  paid: Colors.GREEN._ONE,
  recurring: Colors.GREEN._ONE,
  submitted: Colors.GREEN._ONE,
  booked: Colors.GREEN._ONE,
};

/** The label only contains the version if the file has more than one. */
export function fileStatusLabel({
  fileState,
  fileVersion = 0,
  isDraft,
  isMoreThenOneVersion,
  isExpired,
}: FileStatusFacts) {
  const version = fileVersion > 1 || isMoreThenOneVersion ? `V${fileVersion} ` : '';
  const text =
    isDraft && fileVersion > 1 ? `${version}DRAFT` : version + (fileState?.replaceAll('_', ' ').toUpperCase() ?? ' ');
  // Comes before the lookup, so an unexpired draft is grey whatever its state.
  if (isDraft && !isExpired) return {text, color: Colors.GREY._NINE};
  if (!fileState) return {text, color: Colors._TRANSPARENT};
  return {text, color: COLOR_OF_STATE[fileState.toLowerCase()] ?? Colors.BLUE._OLD_BRAND};
}
