/*
 * Reads the connected company's color, or takes grey if it is missing or empty.
 */
import {Colors} from '@/constants/Colors';
import {CompanyController} from '@/model/controllers/CompanyController';

export function useBrandColor() {
  const color = CompanyController.getConnectedCompany()?.brandColor || Colors.GREY._TWO;
  // The added digits are the alpha channel, 38 of 255 or about 15%, so `color` has to have six
  // digits.
  return {color, wash: `${color}26`};
}
