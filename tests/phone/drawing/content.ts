/*
 * Draws as HTML what a native view shows by itself: text, fields, pictures, gradients, switches
 * and spinners. `contentOf` picks the function by the view's native name, and the caller adds the
 * frame and the children. Text is already broken into lines by the window's own layout, so the
 * browser only places these lines.
 */
import {type Font, loadedFonts} from '../window/fonts';
import {innerPlace} from '../window/layout';
import {type Line, linesOf, type Run, runOf, runsOf} from '../window/paragraph';
import type {Props, View} from '../window/View';
import {colour, css, safe} from './css';
import {drawing} from './vectors';

/**
 * Black at 60 percent: the first byte, 0x99, is 153 of 255.
 */
const HINT = 0x99000000;

/**
 * The font rules in `paint.ts` use the same function, so both sides agree on a name as long as the
 * list keeps its order.
 */
export const fontName = (font: Font) => `font${loadedFonts().indexOf(font)}`;

function piece({text, style, font, size}: Run) {
  const look = css({
    'font-family': fontName(font),
    'font-size': size,
    color: colour(style.color) ?? '#000',
    'letter-spacing': style.letterSpacing,
    'font-style': style.fontStyle,
    'text-decoration': style.textDecorationLine,
  });
  return `<span style="${look}">${safe(text)}</span>`;
}

/**
 * Each line becomes its own paragraph with a fixed height, so the browser cannot break the text
 * differently from the app.
 */
function paragraph(lines: Line[], align = 'left') {
  return lines
    .map(({runs, height}) => {
      // Sorts a copy, because the runs have to stay in reading order. A line needs at least one
      // run.
      const [{font, size}] = [...runs].sort((one, other) => other.size - one.size); // the largest text has the baseline
      const type = {'font-size': size, 'font-family': fontName(font)};
      return `<p style="${css({height, 'line-height': height, 'text-align': align, ...type})}">${runs.map(piece).join('')}</p>`;
    })
    .join('');
}

function text(view: View) {
  const {left, top, width, height} = innerPlace(view);
  const lines = view.node ? linesOf(runsOf(view.node), width, view.props.numberOfLines) : [];
  return `<div style="${css({left, top, width, height})}">${paragraph(lines, view.props.textAlign)}</div>`;
}

function field(view: View) {
  const {props} = view;
  const {left, top, width, height} = innerPlace(view);
  // One dot for each character, so a password takes part in the layout without being shown.
  const typed = props.secureTextEntry ? '•'.repeat(props.text?.length ?? 0) : props.text;
  // An empty text counts as nothing typed, so the placeholder appears, in its own colour or the
  // hint's.
  const run = typed
    ? runOf(typed, props)
    : runOf(props.placeholder ?? '', {...props, color: props.placeholderTextColor ?? HINT});
  // An infinite width keeps the text of a single-line field from wrapping.
  const lines = linesOf([run], props.multiline ? width : Infinity);
  const isCentred = !props.multiline || props.textAlignVertical === 'center';
  // Half of the free height goes above the text: a field of 40 with one line of 20 starts 10 lower
  // and keeps a height of 30.
  const room = isCentred ? (height - lines.reduce((sum, line) => sum + line.height, 0)) / 2 : 0;
  return `<div style="${css({left, top: top + room, width, height: height - room, overflow: 'hidden'})}">${paragraph(lines, props.textAlign)}</div>`;
}

type Source = {uri?: string} | string | undefined;

/**
 * Only the modes that CSS names differently; others, such as `cover` and `contain`, pass
 * unchanged.
 */
const FITS: Record<string, string> = {stretch: 'fill', center: 'none', repeat: 'none'};

function picture(props: Props, sources: Source | Source[], mode = 'cover') {
  // Accepts one source or a list, of which only the first is drawn.
  const [source] = [sources].flat();
  const address = typeof source === 'string' ? source : source?.uri;
  if (!address) return '';
  const fit = FITS[mode] ?? mode;
  const tint = colour(props.tintColor);
  if (tint) {
    // The picture serves as a mask over a plain colour, so its shape stays and its own colours
    // vanish.
    const mask = `url("${address}") center/${fit === 'fill' ? '100% 100%' : fit} no-repeat`;
    return `<div style="${css({inset: '0', background: tint, mask})}"></div>`;
  }
  const look = css({'object-fit': fit, filter: props.blurRadius && `blur(${props.blurRadius}px)`});
  return `<img src="${safe(address)}" style="${look}">`;
}

function gradient({props, place}: View) {
  const {colors = [], locations, startPoint = [0.5, 0], endPoint = [0.5, 1]} = props;
  const [x, y] = [0, 1].map(axis => endPoint[axis] - startPoint[axis]);
  // Scaling by the size gives the angle as it appears in a view that is not square. CSS counts
  // from the top, hence the added 90: the default from top to bottom gives 90 + 90 = 180 degrees.
  const angle = (Math.atan2(y * place.height, x * place.width) * 180) / Math.PI + 90;
  // Locations are fractions, so 0.25 becomes 25%. Without them, the browser spaces the colours
  // evenly.
  const stops = colors.map((each: unknown, at: number) => colour(each) + (locations ? ` ${locations[at] * 100}%` : ''));
  return `<div style="${css({inset: '0', background: `linear-gradient(${angle}deg,${stops.join()})`})}"></div>`;
}

/**
 * The knob is 20 wide and starts at 4 or 23, so it touches the left end of the track or, at 43,
 * its right end.
 */
function toggle({props}: View) {
  const track = colour(props.trackTintColor) ?? (props.value ? '#80cbc4' : '#b2b2b2');
  const round = {'border-radius': 10, top: 3, height: 20};
  return `<div style="${css({...round, left: 4, width: 39, background: track})}"></div>
    <div style="${css({...round, left: props.value ? 23 : 4, width: 20, background: colour(props.thumbTintColor) ?? '#fff'})}"></div>`;
}

const spinner = ({props}: View) => {
  const border = `3px solid ${colour(props.color) ?? '#009688'}`;
  // The one transparent side leaves a gap in the ring.
  return `<div style="${css({inset: '15%', 'border-radius': '50%', border, 'border-right-color': 'transparent'})}"></div>`;
};

/** The HTML of what a native view draws itself, without its children. */
const CONTENTS: Record<string, ((view: View) => string) | undefined> = {
  RCTText: text,
  AndroidTextInput: field,
  AndroidSwitch: toggle,
  AndroidProgressBar: spinner,
  RNSVGSvgViewAndroid: drawing,
  RCTImageView: ({props}) => picture(props, props.src ?? props.source, props.resizeMode),
  ViewManagerAdapter_ExpoImage: ({props}) => picture(props, props.source, props.contentFit),
  ViewManagerAdapter_ExpoLinearGradient: gradient,
  // Animations are not played; a striped box, styled in `paint.ts`, marks their place.
  LottieAnimationView: () => '<div class="film">film</div>',
};

/**
 * Views without an entry, such as plain containers, draw nothing themselves.
 */
export const contentOf = (view: View) => CONTENTS[view.name]?.(view) ?? '';
