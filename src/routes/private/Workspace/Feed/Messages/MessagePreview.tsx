/*
 * Shows the body of a message, either as styled HTML or as shortened plain text.
 */
import {FeedController} from '@/controllers/Projects/FeedController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {HTMLView} from '../Html/HTMLView';
import {emailStyles} from './messageStyles';

/**
 * A tree of height 28 is still drawn as HTML, one of 29 as text. An item without a height counts
 * as 0.
 */
const DEEPEST_TREE = 28;
const MAX_TEXT_LENGTH = 1500;

/** If the HTML is nested more deeply than normal emails are, shows the plain text instead. */
export function MessagePreview({feedItem}: {feedItem: NonRealmFeedItem}) {
  const {id, htmlBody = '', plainText, htmlBodyTreeHeight = 0} = feedItem;
  if (htmlBodyTreeHeight > DEEPEST_TREE) {
    return <PaperText style={emailStyles.p}>{plainText?.slice(0, MAX_TEXT_LENGTH)}</PaperText>;
  }
  // The HTML is generated only if `getKey` has nothing for this id, so later renders can reuse it.
  const html = FeedController.getKey(id) ?? FeedController.generateAndPutHtml(id, htmlBody);
  return <HTMLView value={html} stylesheet={emailStyles} style={emailStyles.p} />;
}
