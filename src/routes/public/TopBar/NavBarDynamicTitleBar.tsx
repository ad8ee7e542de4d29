/*
 * Shows a screen's title with a short notice below it, both driven by events on AppEventBus. A
 * created item replaces the title from the props, and an updated item supplies the notice, which
 * fades in, stays and fades out. The listeners live from mounting to unmounting.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import {AnimatedView} from '@/platform/animation';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const FADE_MS = 400;
const SHOWN_MS = 3000;

/** After a change was saved, a message appears below the title for a moment. */
export function NavBarDynamicTitleBar({title}: {title: string}) {
  const [newTitle, setNewTitle] = useState<string>();
  const [notice, setNotice] = useState('');
  const [fade, setFade] = useState<'fadeIn' | 'fadeOut'>();

  useOnMount(() => {
    const created = AppEventBus.instance.addListener(EVENT.PAYABLE._ITEM_CREATED, setNewTitle);
    const updated = AppEventBus.instance.addListener(EVENT.PAYABLE._ITEM_UPDATED, (text: string) => {
      setNotice(text);
      setFade('fadeIn');
      // The fade-out starts 400 + 3000 = 3400 ms after the event, which leaves the notice fully
      // visible for 3000 ms. The text stays in the state, because the fade-out still needs
      // something to draw.
      setTimeout(() => setFade('fadeOut'), FADE_MS + SHOWN_MS);
    });
    return () => {
      created.remove();
      updated.remove();
    };
  });

  return (
    <View style={styles.bar}>
      <PaperText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {newTitle ?? title}
      </PaperText>
      <AnimatedView accessibilityLiveRegion="polite" animation={fade} duration={FADE_MS}>
        {notice ? <PaperText style={[Typography.caption12, styles.notice]}>{notice}</PaperText> : null}
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {alignItems: 'center'},
  title: {fontWeight: '500', fontSize: SCREEN.DESIGN.TITLE._FONT_SIZE, lineHeight: 24},
  notice: {color: Colors.GREY._TWO},
});
