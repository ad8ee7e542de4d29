import {restingPlace} from './restingPlace';
import {CONTENT, MOVE_MS, type SnapPoint, springAt, TOP_GAP} from './types';

const SPRING = `linear(${Array.from({length: 25}, (_, step) => springAt(step / 24).toFixed(4))})`;
const isStill = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

interface MotionSettings {
  snapPoints: SnapPoint[];
  canClose: boolean;
  footer: HTMLElement | null;
  onRest(index: number): void;
}

/**
 * Animates a bottom sheet. At rest, the sheet's element is only as high as its visible part, so that its content can
 * scroll to the end. While the sheet moves, the element is higher and partly below the screen; its footer is moved up
 * and stays visible.
 */
export class SheetMotion {
  index = -1;
  private height = 0;
  /** Measured when a movement begins. */
  private lowest = 1;
  private moves: Animation[] = [];
  private wayOut?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly sheet: HTMLElement,
    private readonly backdrop: HTMLElement | null,
    private readonly settings: () => MotionSettings,
  ) {
    this.hold(0, this.heightOf(0));
  }

  get isMoving() {
    return this.moves.length > 0;
  }

  moveTo(index: number) {
    const {snapPoints} = this.settings();
    const target = Math.min(index, snapPoints.length - 1);
    if (target === this.index && this.isMoving) return;
    const from = this.visible();
    const to = target < 0 ? 0 : this.heightOf(target);
    this.index = target;
    this.sheet.inert = target < 0; // ignores a second tap on the button that has closed the sheet
    this.hold(from, Math.max(from, to));
    this.play(from, to, () => this.rest(target));
  }

  /** Returns the sheet's visible height. */
  grab() {
    const visible = this.visible();
    this.hold(visible, Math.max(visible, ...this.heights()));
    return visible;
  }

  /** Above the highest snap point, the sheet moves less and less. */
  drag(visible: number) {
    const over = Math.max(visible - this.height, 0);
    this.show(Math.max(visible, 0) - over + over / (1 + over / 60));
  }

  release(speed: number) {
    this.moveTo(restingPlace(this.visible(), speed, this.heights(), this.settings().canClose));
  }

  /** The element already has its new height, so the animation starts `difference` points lower. */
  follow(difference: number) {
    if (isStill()) return;
    this.sheet.animate([{transform: `translateY(${difference}px)`}, {transform: 'none'}], {
      duration: MOVE_MS,
      easing: SPRING,
    });
  }

  /** Cancels the current movement without a call of `onRest`. */
  stop() {
    clearTimeout(this.wayOut);
    for (const move of this.moves) move.cancel();
    this.moves = [];
  }

  /** Adapts the height of an open sheet that isn't moving to its current content. */
  fit() {
    if (this.index >= 0 && !this.isMoving) this.rest(this.index);
  }

  private heights() {
    return this.settings().snapPoints.map((_, index) => this.heightOf(index));
  }

  private heightOf(index: number) {
    const screen = this.sheet.parentElement?.clientHeight ?? 0;
    const point = this.settings().snapPoints[index];
    if (typeof point === 'number') return Math.min(point, screen);
    return point === CONTENT ? this.contentHeight() : (screen * Number.parseFloat(point)) / 100;
  }

  private contentHeight() {
    const {height} = this.sheet.style;
    this.fitContent();
    const contentHeight = this.sheet.offsetHeight;
    Object.assign(this.sheet.style, {height, maxHeight: ''});
    return contentHeight;
  }

  private fitContent() {
    Object.assign(this.sheet.style, {height: 'auto', maxHeight: `calc(100% - ${TOP_GAP}px)`});
  }

  private visible() {
    const {m42} = new DOMMatrix(getComputedStyle(this.sheet).transform);
    return this.sheet.offsetHeight - m42;
  }

  /** Stops the sheet where it is, and gives its element the height that the next movement needs. */
  private hold(visible: number, height: number) {
    this.stop();
    this.lowest = Math.max(this.heightOf(0), 1);
    this.height = Math.max(height, this.withFooter());
    Object.assign(this.sheet.style, {height: `${this.height}px`, maxHeight: ''});
    this.sheet.style.visibility = 'visible';
    this.show(visible);
  }

  private show(visible: number) {
    this.sheet.style.transform = this.placeAt(visible);
    const {footer} = this.settings();
    if (footer) footer.style.transform = this.footerAt(visible);
    if (this.backdrop) this.backdrop.style.opacity = `${this.shade(visible)}`;
  }

  /** The height that keeps the footer below the screen at the lowest of several snap points. */
  private withFooter() {
    const {footer, snapPoints} = this.settings();
    return footer && snapPoints.length > 1 ? this.lowest + footer.offsetHeight : 0;
  }

  private placeAt(visible: number) {
    return `translateY(${this.height - visible}px)`;
  }

  private footerAt(visible: number) {
    return `translateY(${Math.min(Math.max(visible, this.withFooter()) - this.height, 0)}px)`;
  }

  /** It is 1 from the lowest snap point upwards. */
  private shade(visible: number) {
    return Math.min(visible / this.lowest, 1);
  }

  private play(from: number, to: number, onEnd: () => void) {
    const timing: KeyframeAnimationOptions = {duration: isStill() ? 0 : MOVE_MS, easing: SPRING, fill: 'forwards'};
    const way = [from, to];
    const slide = this.sheet.animate(
      way.map(visible => ({transform: this.placeAt(visible)})),
      timing,
    );
    const lift = this.settings().footer?.animate(
      way.map(visible => ({transform: this.footerAt(visible)})),
      timing,
    );
    const shade = this.backdrop?.animate(
      way.map(visible => ({opacity: this.shade(visible)})),
      timing,
    );
    this.moves = [slide, lift, shade].filter(move => !!move);
    // A closed sheet may be followed by a file picker. Safari opens one only from a timer that a tap has started, and
    // not from `onfinish`.
    if (to === 0) this.wayOut = setTimeout(onEnd, Number(timing.duration));
    else slide.onfinish = onEnd;
  }

  private rest(index: number) {
    const {snapPoints, onRest} = this.settings();
    const isClosed = index < 0;
    const visible = isClosed ? 0 : this.heightOf(index);
    this.hold(visible, isClosed ? this.height : visible);
    if (isClosed) this.sheet.style.visibility = 'hidden';
    else if (snapPoints[index] === CONTENT) this.fitContent();
    onRest(index);
  }
}
