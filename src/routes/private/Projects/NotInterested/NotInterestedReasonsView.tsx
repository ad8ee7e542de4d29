/*
 * Asks why a project is being archived and passes the answer on. Each reason is a button, and the
 * first tap is tracked, closes the card through `onChosen` and then calls the handler in `data`
 * with the chosen reason. The list scrolls under a fading edge when it is too long for the card.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {ARCHIVE_REASONS} from '@/constants/DomainConstants/ARCHIVE_REASONS';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * The type is derived from the list of reasons, so it follows when entries are added or removed.
 */
type Reason = (typeof ARCHIVE_REASONS)[number];

export interface NotInterestedData {
  title: string;
  /** Gets this same object, with the member's answer in `reason` and `extra`. */
  onNotInterestedClick(data: NotInterestedData): void;
  reason?: Reason['type'];
  extra?: {text: string};
}

interface ReasonsProps {
  data: NotInterestedData;
  name?: string | null;
  onChosen(): void;
}

/** Only the first tap counts, because the buttons still work while the card disappears. */
export function NotInterestedReasonsView({data, name, onChosen}: ReasonsProps) {
  const list = useRef<ScrollView>(null);
  // A ref is used because it changes at once. State would still have its old value for a second
  // tap that comes before the next render.
  const hasChosen = useRef(false);
  useOnMount(() => {
    // Flashing the indicators after a second hints that there is more to scroll to. The timer is
    // cleared if the card closes earlier.
    const timer = setTimeout(() => list.current?.flashScrollIndicators(), 1000);
    return () => clearTimeout(timer);
  });

  const choose = ({type, text}: Reason) => {
    if (hasChosen.current) return;
    hasChosen.current = true;
    const page = ANALYTICS_PAGES.ARCHIVE_REASONS;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, page, {page, type});
    // The card is told to close before the handler runs, so whatever the handler opens or starts
    // comes after the dismissal has been requested.
    onChosen();
    // `Object.assign` writes into `data` itself and returns it. Other properties that the caller
    // put there, such as a workspace id, therefore reach the handler as well.
    data.onNotInterestedClick(Object.assign(data, {reason: type, extra: {text}}));
  };

  return (
    <>
      <PaperText accessibilityRole="header" style={[Typography.title20, styles.title]}>
        {data.title}
      </PaperText>
      <PaperText numberOfLines={2} style={[Typography.subtitle14, styles.name]}>
        {name?.toUpperCase()}
      </PaperText>
      <View style={styles.frame}>
        <ScrollView ref={list} contentContainerStyle={styles.reasons}>
          {ARCHIVE_REASONS.map(reason => (
            <QNActionButton
              key={reason.type}
              text={reason.text}
              theme="secondary"
              size="large"
              isCapitalized={false}
              onPress={() => choose(reason)}
            />
          ))}
        </ScrollView>
        <LinearGradient colors={[Colors.WHITE._OPACITY_00, Colors.WHITE._ONE]} style={styles.fade} />
      </View>
      <PaperText style={[Typography.body14, styles.note]}>Your client will never see this</PaperText>
    </>
  );
}

/**
 * The fade lies over the last 24 points of the list and ignores touches, so buttons below it can
 * still be tapped. The equal bottom padding lets the last button scroll clear of it. `flexShrink`
 * lets the list give way when the card reaches its maximum height.
 */
const styles = StyleSheet.create({
  title: {marginTop: 24, marginHorizontal: 14, textAlign: 'center'},
  name: {marginTop: 4, marginHorizontal: 14, textAlign: 'center', color: Colors.GREY._TWO},
  frame: {flexShrink: 1, marginTop: 16},
  reasons: {gap: 8, paddingHorizontal: 14, paddingBottom: 24},
  fade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 24, pointerEvents: 'none'},
  note: {marginVertical: 16, textAlign: 'center', color: Colors.GREY._TWO},
});
