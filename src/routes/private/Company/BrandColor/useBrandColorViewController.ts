/*
 * Holds the state and the handlers of the brand color sheet. Colors go straight to the onboarding
 * store while the member tries them, and closing the sheet either moves on or puts the first color
 * back.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {trackTestFile} from '@/controllers/Onboarding/trackTestFile';
import {StringUtils} from '@/core/StringUtil';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {digitsOf} from '@/src/app/Components/colors/hexColor';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {rootStore} from '@/stores/rootStore';

const {_ACTION} = ANALYTICS_EVENT_NAMES;

/** The test file behind the sheet shows each color at once. Without DONE, the previous color is restored. */
export function useBrandColorViewController(componentId: string) {
  const {alternateOnboardingStore: store} = rootStore;
  const {brandColor} = store.alternateOnboardingData;
  const {actionSheetRef, close} = useUltraActionSheet();
  const answer = useSinglePress(close);
  // The state's setter is left out on purpose: this remains the color from the first render,
  // whatever is tried later.
  const [prevBrandColor] = useState(brandColor);
  const [colorInput, setColorInput] = useState(brandColor);
  // A ref rather than state, so the close handler reads the new value even if no render has
  // happened in between.
  const shouldSave = useRef(false);

  const setColor = (color: string) => store.setAlternateOnboardingData({brandColor: color});

  return {
    actionSheetRef,
    brandColor,
    colorInput,
    onSelectColor(color: string) {
      setColor(color);
      setColorInput(color);
    },
    /** Adds the "#" again if the member has deleted it. */
    onChangeColorText(text: string) {
      const code = `#${digitsOf(text)}`;
      setColorInput(code);
      // An incomplete code stays in the field and doesn't reach the store.
      if (StringUtils.isValidHex(code)) setColor(code);
    },
    onCancel: answer(() => trackTestFile(_ACTION, 'onboarding_cancel', {source: 'color'})),
    onDone: answer(() => {
      shouldSave.current = true;
      trackTestFile(_ACTION, 'onboarding_confirm_color', {
        type: brandColor === Colors.GREY._THREE ? 'default' : 'changed',
      });
    }),
    // Runs for every way of closing. Unless DONE has set the flag, the first color returns, so
    // swiping the sheet away counts as cancelling.
    onCloseColorPicker() {
      if (shouldSave.current) store.goNextSendTestFlow();
      else setColor(prevBrandColor);
      NavigationAdapter.dismissOverlay(componentId);
    },
  };
}
