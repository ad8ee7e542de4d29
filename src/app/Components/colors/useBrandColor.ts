import {Colors} from '@/constants/Colors';
import {CompanyController} from '@/model/controllers/CompanyController';

/** The colour that the business chose for itself, and a light wash of it. */
export function useBrandColor() {
  const color = CompanyController.getConnectedCompany()?.brandColor || Colors.GREY._TWO;
  return {color, wash: `${color}26`};
}
