/*
 * Derives an email's plain text and the deepest nesting of its tags from the HTML in one parse.
 */
import {Parser} from 'htmlparser2';

export function emailBodyFields(html: string) {
  let [depth, deepest, text] = [0, 0, ''];
  let isHidden = false;
  const parser = new Parser({
    onopentag: name => {
      depth += 1;
      deepest = Math.max(deepest, depth);
      if (name === 'script' || name === 'style') isHidden = true;
      // A break needs earlier text, so `a<p>b` gives two lines but `<p>b` only one.
      if (/^(br|p|div|li|tr|h\d)$/.test(name) && text) text += '\n';
    },
    onclosetag: name => {
      depth -= 1;
      if (name === 'script' || name === 'style') isHidden = false;
    },
    ontext: words => {
      if (!isHidden) text += words;
    },
  });
  parser.end(html);
  return {plain_text: text.replace(/\n\s*\n/g, '\n').trim(), html_body_tree_height: deepest};
}
