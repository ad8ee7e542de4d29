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

const TEXT_STYLES = [
  'color',
  'fontFamily',
  'fontSize',
  'fontWeight',
  'fontStyle',
  'letterSpacing',
  'lineHeight',
  'textDecorationLine',
  'textTransform',
  'backgroundColor',
];

const TRANSFORMS: Record<string, (text: string) => string> = {
  uppercase: text => text.toUpperCase(),
  lowercase: text => text.toLowerCase(),
  capitalize: text => text.replace(/(^|\s)\S/g, letter => letter.toUpperCase()),
};

function styleOver(outer: Props, props: Props, isOutermost = false): Props {
  const own = TEXT_STYLES.filter(name => props[name] != null && !(isOutermost && name === 'backgroundColor'));
  return {...outer, ...Object.fromEntries(own.map(name => [name, props[name]]))};
}

export function runOf(text: string, style: Props): Run {
  const font = fontFor(style.fontFamily, style.fontWeight);
  return {text: TRANSFORMS[style.textTransform]?.(text) ?? text, style, font, size: style.fontSize ?? 14};
}

/** The texts of a paragraph, each with the styles of all that it stands in. */
export function runsOf({props, children}: ShadowNode, outer?: Props): Run[] {
  const style = styleOver(outer ?? {}, props, !outer);
  return children.flatMap(child =>
    child.view.name === 'RCTRawText' ? [runOf(child.props.text, style)] : runsOf(child, style),
  );
}

const widthOf = ({font, size, style}: Run, text: string) =>
  font.widthOf(text) * size + (style.letterSpacing ?? 0) * text.length;

const heightOf = ({font, size, style}: Run) => style.lineHeight ?? (font.ascent + font.descent) * size;

const lineOf = (runs: Run[]): Line => ({
  runs,
  width: runs.reduce((sum, run) => sum + widthOf(run, run.text), 0),
  height: Math.max(...runs.map(heightOf)),
});

/** Cuts the last line off where the dots still fit. */
function shorten(line: Line, most: number): Line {
  const runs = [...line.runs];
  const last = runs.pop() as Run;
  const before = lineOf([...runs, {...last, text: ''}]).width;
  let text = last.text.trimEnd();
  while (text && before + widthOf(last, `${text}…`) > most) text = text.slice(0, -1);
  return text || !runs.length ? lineOf([...runs, {...last, text: `${text}…`}]) : shorten(lineOf(runs), most);
}

/** Breaks texts into lines as Android does: between words, and within one only if it is too long for a line. */
export function linesOf(runs: Run[], most = Infinity, numberOfLines = 0): Line[] {
  const lines: Run[][] = [[]];
  let width = 0;
  const breakLine = () => {
    lines.push([]);
    width = 0;
  };
  const add = (run: Run, text: string) => {
    const line = lines[lines.length - 1];
    const last = line[line.length - 1];
    if (last?.style === run.style) line[line.length - 1] = {...last, text: last.text + text};
    else line.push({...run, text});
    width += widthOf(run, text);
  };

  for (const run of runs) {
    for (const [index, part] of run.text.split('\n').entries()) {
      if (index) {
        if (!lines[lines.length - 1].length) add(run, '');
        breakLine();
      }
      for (const word of part.match(/\s*\S+[-–—]?\s*$|\s*\S+|\s+$/g) ?? []) {
        if (width && width + widthOf(run, word.trimEnd()) > most + 0.01) {
          breakLine();
          add(run, word.trimStart());
        } else add(run, word);
        while (width > most + 0.01 && lines[lines.length - 1].length === 1) {
          const [whole] = lines[lines.length - 1];
          let fitting = whole.text.length;
          while (fitting > 1 && widthOf(whole, whole.text.slice(0, fitting).trimEnd()) > most + 0.01) fitting--;
          if (fitting >= whole.text.trimEnd().length) break;
          lines[lines.length - 1] = [{...whole, text: whole.text.slice(0, fitting)}];
          breakLine();
          add(run, whole.text.slice(fitting));
        }
      }
    }
  }
  const found = lines.filter(line => line.length).map(lineOf);
  if (!numberOfLines || found.length <= numberOfLines) return found;
  const kept = found.slice(0, numberOfLines);
  return [...kept.slice(0, -1), shorten(kept[kept.length - 1], most)];
}
