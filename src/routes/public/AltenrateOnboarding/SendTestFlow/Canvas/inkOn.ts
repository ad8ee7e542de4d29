import {Colors} from '@/constants/Colors';
import {partsOf} from '@/src/app/Components/colors/hexColor';

/** The minimum contrast for large or bold text. */
const MIN_CONTRAST = 3;

const lightOf = (part: number) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4);

/** Returns white for text on this color, or black if white wouldn't be readable. */
export function inkOn(color: string) {
  const [red, green, blue] = partsOf(color).map(lightOf);
  const brightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return 1.05 / (brightness + 0.05) < MIN_CONTRAST ? Colors.BLACK._TWO : Colors.WHITE._ONE;
}
