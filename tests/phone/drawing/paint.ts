/*
 * Builds the HTML page that stands for the phone's window. `html` walks down the tree of views and
 * gives each one a box at the place that the layout has computed, so the browser decides no
 * positions. Frames, shadows and transforms are translated from the native props to CSS, and
 * `contentOf` adds what a view draws itself. The keyboard and the system's bars follow last and so
 * lie on top.
 */
import {pathToFileURL} from 'node:url';
import {loadedFonts} from '../window/fonts';
import {BARS, KEYBOARD_HEIGHT} from '../window/measures';
import {shownChildren} from '../window/sight';
import type {Props, View} from '../window/View';
import type {Window} from '../window/Window';
import {contentOf, fontName} from './content';
import {colour, css} from './css';

/**
 * Start counts as left and End as right, which fits a layout that runs from left to right.
 */
const SIDES = {Left: 'Start', Top: 'Top', Right: 'End', Bottom: 'Bottom'};
const CORNERS = {TopLeft: 'TopStart', TopRight: 'TopEnd', BottomRight: 'BottomEnd', BottomLeft: 'BottomStart'};

/**
 * The most specific prop wins. A width of 0 for one side also counts as given, so it removes that
 * side from a general `borderWidth`.
 */
const borderWidth = (props: Props, side: keyof typeof SIDES): number =>
  props[`border${side}Width`] ?? props[`border${SIDES[side]}Width`] ?? props.borderWidth ?? 0;

function frameOf(props: Props) {
  const look: Record<string, string | number | undefined> = {};
  for (const side of Object.keys(SIDES) as (keyof typeof SIDES)[]) {
    const width = borderWidth(props, side);
    const tone = colour(props[`border${side}Color`] ?? props[`border${SIDES[side]}Color`] ?? props.borderColor);
    if (width) look[`border-${side.toLowerCase()}`] = `${width}px ${props.borderStyle ?? 'solid'} ${tone ?? '#000'}`;
  }
  for (const [corner, logical] of Object.entries(CORNERS)) {
    // A capital inside the word gets a hyphen: "TopLeft" becomes "top-left".
    const name = corner.replace(/\B[A-Z]/, letter => `-${letter}`).toLowerCase();
    look[`border-${name}-radius`] =
      props[`border${corner}Radius`] ?? props[`border${logical}Radius`] ?? props.borderRadius;
  }
  return look;
}

/**
 * A step has one entry, such as `{translateX: 10}`, which becomes "translateX(10px)". Only numbers
 * for moves and perspective get a unit; "45deg" brings its own. A matrix of 16 numbers is
 * three-dimensional.
 */
function stepOf(step: Props) {
  const [[name, value]] = Object.entries(step);
  if (name === 'matrix') return `${value.length === 16 ? 'matrix3d' : 'matrix'}(${value})`;
  return `${name}(${value}${/^(translate|perspective)/.test(name) && typeof value === 'number' ? 'px' : ''})`;
}

/**
 * The steps keep their order, because turning and then moving differs from moving and then
 * turning.
 */
const transformOf = ({transform}: Props) =>
  Array.isArray(transform) && transform.length ? transform.map(stepOf).join(' ') : undefined;

/**
 * A list of shadows takes precedence over the elevation. An elevation of 4 is drawn as a shadow 2
 * pixels down with a blur of 6.
 */
function shadowOf({boxShadow, elevation = 0}: Props) {
  if (!Array.isArray(boxShadow)) {
    return elevation ? `0 ${elevation / 2}px ${elevation * 1.5}px rgba(0,0,0,.25)` : undefined;
  }
  return boxShadow
    .map(({offsetX = 0, offsetY = 0, blurRadius = 0, spreadDistance = 0, color, inset}) =>
      [inset && 'inset', ...[offsetX, offsetY, blurRadius, spreadDistance].map(each => `${each}px`), colour(color)]
        .filter(Boolean)
        .join(' '),
    )
    .join();
}

/**
 * Scroll views and images cut off their content even without `overflow`, or scrolled rows would
 * cover their neighbours.
 */
const isClipping = ({name, props}: View) => props.overflow === 'hidden' || /ScrollView$|Image/.test(name);

/**
 * Each view gets two boxes. The outer one has the place, the frame and the clipping; the inner one
 * holds the content and is moved by the scrolling, so the frame stays still.
 */
function html(view: View, webPages: Map<View, string>): string {
  const {place, props, scroll} = view;
  const {left, top, width, height} = place;
  // `css` leaves out undefined and false values, so props that are not set need no check here.
  // Opacity is passed as text, because a number would become pixels.
  const look = css({
    left,
    top,
    width,
    height,
    'background-color': colour(props.backgroundColor),
    ...frameOf(props),
    opacity: props.opacity === undefined ? undefined : String(props.opacity),
    overflow: isClipping(view) && 'hidden',
    transform: transformOf(props),
    'box-shadow': shadowOf(props),
  });
  // A web view is drawn as the picture of its page, if there is one for exactly this view object.
  const page = webPages.get(view);
  const inner = page ? `<img src="${page}">` : contentOf(view);
  const children = shownChildren(view).map(child => html(child, webPages));
  // Browsers position children from the inner edge of the border, React Native from the outer edge.
  const shift = {left: -borderWidth(props, 'Left') - scroll.x, top: -borderWidth(props, 'Top') - scroll.y};
  // With a top border of 2 and a scroll of 100, the inner box starts at -102.
  return `<div style="${look}"><div style="${css({...shift, width, height})}">${inner}${children.join('')}</div></div>`;
}

/**
 * Gives the browser the font files that the layout has loaded, under the names that the text
 * refers to.
 */
const faces = () =>
  loadedFonts().map(font => `@font-face{font-family:${fontName(font)};src:url("${pathToFileURL(font.file)}")}`);

/**
 * Every box is positioned absolutely. `white-space: pre` keeps the computed lines whole, and
 * without kerning and ligatures each glyph keeps its plain width.
 */
const STYLES = `
  html,body{margin:0;overflow:hidden;font-kerning:none;font-variant-ligatures:none}
  div,img,svg{position:absolute;box-sizing:border-box}
  img,svg{inset:0;width:100%;height:100%}
  p{margin:0;white-space:pre}
  .film{inset:0;background:repeating-linear-gradient(45deg,#eef 0 8px,#fff 8px 16px);font:11px monospace;color:#558}
  .system{left:0;width:100%;font:14px sans-serif;display:flex;align-items:center;justify-content:space-between;padding:0 16px}
  .keyboard{bottom:${BARS.bottom}px;height:${KEYBOARD_HEIGHT}px;background:#cfd4da;color:#667;justify-content:center}
  .clock{top:0;height:${BARS.top}px}
  .buttons{bottom:0;height:${BARS.bottom}px;background:#0003;color:#333;justify-content:space-around;font-size:18px}`;

/** The window as an HTML page: all views at their places, and the system's bars above them. */
export const pageOf = (window: Window, webPages: Map<View, string>) => `<!doctype html><meta charset="utf-8">
  ${html(window.root, webPages)}
  ${window.focused ? '<div class="system keyboard">keyboard</div>' : ''}
  <div class="system clock" style="color:${window.statusBarStyle === 'light-content' ? '#fff' : '#000'}"><b>9:41</b><i>▲ ▮</i></div>
  <div class="system buttons"><b>◁</b><b>○</b><b>□</b></div>
  <style>${faces().join('')}${STYLES}</style>`;
