import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StringUtils} from '@/core/StringUtil';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useOneAnswer} from '@/src/app/Components/useOneAnswer';
import {useUltraActionSheet} from '@/src/app/Components/useUltraActionSheet';
import {rootStore} from '@/stores/rootStore';

const track = (action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {
    page: ANALYTICS_PAGES.ONBOARDING._SEND_TEST_FLOW,
    ...properties,
  });

/** The test file behind the sheet takes each colour at once. Only DONE lets it keep the last one. */
export function useBrandColorViewController(componentId: string) {
  const {alternateOnboardingStore: store} = rootStore;
  const {brandColor} = store.alternateOnboardingData;
  const {actionSheetRef, close} = useUltraActionSheet();
  const answer = useOneAnswer(close);
  const [prevBrandColor] = useState(brandColor);
  const [colorInput, setColorInput] = useState(brandColor);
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
    onChangeColorText(text: string) {
      setColorInput(text);
      if (StringUtils.isValidHex(text)) setColor(text);
    },
    onCancel: answer(() => track('onboarding_cancel', {source: 'color'})),
    onDone: answer(() => {
      shouldSave.current = true;
      track('onboarding_confirm_color', {type: brandColor === Colors.GREY._THREE ? 'default' : 'changed'});
    }),
    onCloseColorPicker() {
      if (shouldSave.current) store.goNextSendTestFlow();
      else setColor(prevBrandColor);
      NavigationAdapter.dismissOverlay(componentId);
    },
  };
}
