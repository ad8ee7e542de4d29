/*
 * Turns the text nodes of a paragraph into runs, which are pieces of text with one style, and the
 * runs into measured lines. `runsOf` walks the nodes and passes the inherited styles down.
 * `linesOf` then cuts the runs into words, fills line after line, and joins neighbouring words
 * again before measuring. Joining compares style objects by identity, so the words cut from a run
 * must keep its `style` object.
 */
import {type Font, fontFor} from './fonts';
import type {Props, ShadowNode} from './View';

export interface Run {
  text: string;
  style: Props;
  font: Font;
  size: number;
}

export interface Line {
  runs: Run[];
  width: number;
  height: number;
}

const INHERITED = [
  ...['color', 'fontFamily', 'fontSize', 'fontWeight', 'fontStyle', 'letterSpacing', 'lineHeight'],
  ...['textDecorationLine', 'textTransform'],
];

const TRANSFORMS: Record<string, (text: string) => string> = {
  uppercase: text => text.toUpperCase(),
  lowercase: text => text.toLowerCase(),
  capitalize: text => text.replace(/(^|\s)\S/g, letter => letter.toUpperCase()),
};

/** The end of a shortened line. `TOLERANCE` makes up for rounded widths. */
const DOTS = '…';
const TOLERANCE = 0.4;

/**
 * Transforms the text first, so that the widths measured later are those of the displayed letters.
 * A missing or unknown `textTransform` leaves the text as it is.
 */
export const runOf = (text: string, style: Props): Run => ({
  text: TRANSFORMS[style.textTransform]?.(text) ?? text,
  style,
  font: fontFor(style.fontFamily, style.fontWeight),
  size: style.fontSize ?? 14,
});

/** The texts of a paragraph. Each has the styles of all elements around it. */
export function runsOf({props, children}: ShadowNode, outer: Props = {}): Run[] {
  const own = INHERITED.filter(name => props[name] != null).map(name => [name, props[name]]);
  const style = {...outer, ...Object.fromEntries(own)};
  return children.flatMap(child =>
    child.view.name === 'RCTRawText' ? [runOf(child.props.text, style)] : runsOf(child, style),
  );
}

const widthOf = ({font, size, style, text}: Run) =>
  font.widthOf(text) * size + (style.letterSpacing ?? 0) * text.length;
const heightOf = ({font, size, style}: Run) => style.lineHeight ?? (font.ascent + font.descent) * size;
const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

/**
 * Needs at least one run, because `Math.max` of nothing is `-Infinity`.
 */
const lineOf = (runs: Run[]): Line => ({
  runs,
  width: sum(runs.map(widthOf)),
  height: Math.max(...runs.map(heightOf)),
});

/** The start of a text that fits into the width, at least one character. */
function fitting(run: Run, most: number) {
  let length = run.text.length;
  while (length > 1 && widthOf({...run, text: run.text.slice(0, length).trimEnd()}) > most) length--;
  return run.text.slice(0, length);
}

/**
 * Puts the dots at the end of the last run. With 100 points, 80 taken before that run and dots of
 * 10, its text gets 10. If nothing is left, the run is dropped and the one before it is shortened
 * instead.
 */
function shorten({runs}: Line, most: number): Line {
  const last = {...runs[runs.length - 1]};
  const before = runs.slice(0, -1);
  const room = most - sum(before.map(widthOf)) - widthOf({...last, text: DOTS});
  if (room <= 0 && before.length) return shorten(lineOf(before), most);
  return lineOf([...before, {...last, text: fitting({...last, text: last.text.trimEnd()}, room) + DOTS}]);
}

/** Splits a text where a line may break: before spaces and after dashes. */
const wordsOf = (text: string) => text.match(/\s*[^\s–—-]*[–—-]+|\s*\S+|\s+$/g) ?? [];

/** Breaks texts into lines as Android does: between words, and within one only if it is too long for a line. */
export function linesOf(runs: Run[], width = Infinity, numberOfLines = 0): Line[] {
  const most = width + TOLERANCE;
  const lines: Run[][] = [[]];

  const add = (run: Run) => {
    const line = lines[lines.length - 1];
    const taken = sum(line.map(widthOf));
    const isTooLong = taken + widthOf({...run, text: run.text.trimEnd()}) > most;
    // Without the check of `taken`, a word wider than a whole line would open new lines forever.
    if (isTooLong && taken) {
      lines.push([]);
      add({...run, text: run.text.trimStart()});
    } else if (isTooLong && run.text.length > 1) {
      // At least one character stays here and at least one goes on, so the recursion ends.
      const text = fitting(run, most);
      line.push({...run, text});
      lines.push([]);
      add({...run, text: run.text.slice(text.length)});
    } else line.push(run);
  };

  for (const run of runs) {
    for (const [at, part] of run.text.split('\n').entries()) {
      if (at) lines.push([]);
      // An empty part still adds an empty run, which gives a blank line its height: 'a\n\nb'
      // becomes three lines.
      for (const text of part ? wordsOf(part) : ['']) add({...run, text});
    }
  }
  const all = lines.filter(line => line.length).map(line => lineOf(joined(line)));
  // Zero means that the number of lines is not limited.
  if (!numberOfLines || all.length <= numberOfLines) return all;
  return [...all.slice(0, numberOfLines - 1), shorten(all[numberOfLines - 1], most)];
}

function joined(words: Run[]) {
  const runs: Run[] = [];
  for (const word of words) {
    const last = runs[runs.length - 1];
    if (last?.style === word.style) runs[runs.length - 1] = {...last, text: last.text + word.text};
    else runs.push(word);
  }
  return runs;
}
