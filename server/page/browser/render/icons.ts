/*
 * Collects the SVG icons under short names and wraps one in a span on request. The imports have to
 * yield SVG markup rather than an address, because it is inserted as HTML.
 */
import back from '../../../../src/assets/icons/back.svg';
import bank from '../../../../src/assets/icons/bank.svg';
import calendar from '../../../../src/assets/icons/calendar.svg';
import check from '../../../../src/assets/icons/check.svg';
import right from '../../../../src/assets/icons/chevron-right.svg';
import dots from '../../../../src/assets/icons/dots.svg';
import edit from '../../../../src/assets/icons/edit.svg';
import imageAdd from '../../../../src/assets/icons/image-add.svg';
import payments from '../../../../src/assets/icons/payments.svg';
import plus from '../../../../src/assets/icons/plus.svg';
import trash from '../../../../src/assets/icons/trash.svg';
import warning from '../../../../src/assets/icons/warning.svg';
import {element} from './element';

const icons = {back, bank, calendar, check, dots, edit, 'image-add': imageAdd, payments, plus, right, trash, warning};

/**
 * Hidden from screen readers, so a button with nothing but an icon needs its own `ariaLabel`. The
 * type of `name` limits the HTML to the icons above.
 */
export const icon = (name: keyof typeof icons) =>
  element('span', {className: 'icon', innerHTML: String(icons[name]), attributes: {'aria-hidden': 'true'}});
