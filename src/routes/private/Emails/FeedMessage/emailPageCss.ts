/*
 * Holds the two stylesheets of the email page: `emailPageCss` for the header, the attachments and
 * the space around the letter, and `shownEmailCss` for the shadow root with the letter. Selectors
 * don't cross the border of a shadow root, so both sheets include `FONT`, but inherited values
 * such as the text color do get through. `emailCss` comes last in the letter's sheet and so wins
 * over earlier rules of equal weight. The wrapper's lower margin grows by 34 on an iPhone X (144
 * to 178), as does the padding of the button panel (12 to 46).
 */
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {emailCss} from '@/core/emailCss';

/**
 * Because `*` matches each element directly, it beats a font that an element would inherit. In a
 * letter, a font set on a table cell therefore doesn't reach a `span` inside it. An inline style
 * on the element itself, or a more specific rule that matches it, still wins.
 */
const FONT = `* { font-family: 'proxima nova', -apple-system, Roboto, 'Segoe UI', sans-serif; }`;

/** The margin at the end lets the member scroll the last lines above the buttons. */
export const emailPageCss = `
  ${FONT}
  html { -webkit-text-size-adjust: 100%; }
  body {
    margin: 0; padding: 8px 14px 0; font-size: 16px; line-height: 1.5; color: ${Colors.BLACK._TWO};
    overflow-wrap: anywhere; -webkit-user-select: text; user-select: text;
  }
  [role=button] { cursor: pointer; }
  [role=button]:active { opacity: .6; }
  .email-header--subject { margin-bottom: 16px; font-size: 18px; font-weight: 600; }
  .email-header--item { display: flex; align-items: center; gap: 12px; }
  .email-header--avatar {
    flex: none; width: 48px; height: 48px; border-radius: 50%; overflow: hidden; background: ${Colors.GREY._ONE};
    font-size: 18px; font-weight: 600; line-height: 48px; text-align: center;
  }
  .email-header--avatar img { width: 100%; height: 100%; object-fit: cover; }
  .email-header--text { flex: 1; min-width: 0; }
  .email-header--name { font-weight: 600; }
  .email-header--title, .email-header--time { font-size: 14px; color: ${Colors.GREY._TWO}; }
  .email-header--time { display: flex; align-items: center; gap: 4px; white-space: nowrap; }
  .icon-email-attachment, .email-header--item [class*=attachments], .email-header__attachments__arrow__right {
    flex: none; width: 16px; height: 16px;
  }
  .email-header__attachments__arrow__down { margin-top: 4px; }
  .email-header__attachments {
    display: flex; gap: 8px; margin: 16px -14px 0; padding: 0 14px; overflow-x: auto; white-space: nowrap; list-style: none;
  }
  .email-header__attachments__item {
    display: flex; flex: none; align-items: center; gap: 8px; height: 48px; padding: 0 12px;
    border: 1px solid ${Colors.GREY._ONE}; border-radius: 6px; box-sizing: border-box;
    -webkit-user-select: none; user-select: none;
  }
  .email-header__attachments__name { max-width: 90px; overflow: hidden; text-overflow: ellipsis; font-size: 14px; }
  .email-header__attachments__item__file {
    min-width: 24px; height: 24px; padding: 0 4px; border-radius: 3px; box-sizing: border-box;
    background: ${Colors.GREY._ONE}; font-size: 10px; font-weight: 600; line-height: 24px; text-align: center;
    text-transform: uppercase;
  }
  .email-header__attachments__item__image { width: 24px; height: 24px; border-radius: 3px; object-fit: cover; }
  .email-header--divider { height: 1px; margin: 16px 0; border: 0; background: ${Colors.GREY._ONE}; }
  /* The email's own styles can override those of the element that contains it, but not those of this wrapper. */
  .email-content--wrapper { margin-bottom: ${SCREEN._IS_IPHONE_X ? 178 : 144}px; overflow-x: auto; contain: paint; }
`;

/** The default styles of the email. Its own styles can override them. */
export const shownEmailCss = `
  ${FONT}
  body { margin: 0; }
  h1 { font-size: 42px; font-weight: 700; line-height: 1.2; }
  h2 { font-size: 30px; font-weight: 700; line-height: 1.2; }
  h3 { font-size: 24px; font-weight: 600; line-height: 1.2; }
  .letter img { height: auto; }
  .letter a { font-weight: bold; text-decoration: none; }
  ${emailCss}
`;
