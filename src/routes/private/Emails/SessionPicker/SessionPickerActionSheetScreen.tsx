/*
 * Lets the member pick one of their bookable sessions and gives its URL to the opener. Sessions
 * are loaded through `getData`, split into sections and drawn by `ListItemView`. A tap only notes
 * the URL and starts closing. The opener hears of it in `onClose`, after the screen has been
 * dismissed, so whatever it does next doesn't meet an open sheet.
 */
import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {SessionConfig} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useListFrame} from '@/src/app/Components/lists/useListFrame';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ListItemView} from './ListItemView';
import {NoSessions} from './NoSessions';
import {sectionsOf} from './sessionTexts';

interface SessionPickerProps {
  componentId: string;
  data: {
    /** Resolves with null if the sessions couldn't be loaded. */
    getData(): Promise<SessionConfig[] | null>;
    /** Gets the URL of the page on which clients book the session. */
    onSelect(sessionUrl: string): void;
  };
}

const PAGE = 'scheduling_session_picker';

const track = (kind: string, action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, action, {page: PAGE, ...properties});

export function SessionPickerActionSheetScreen({componentId, data}: SessionPickerProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [dismiss] = useModalScreen(componentId, undefined, close, NavigationAdapter.ORDER._LIGHT_BOX);
  // Holds the URL between the tap and `onClose`. A ref is enough, since nothing on screen depends
  // on it, and `onClose` reads the current value whichever render it came from.
  const chosen = useRef<string>(undefined);

  const {data: sessions, ...load} = useLoaded(async () => {
    const loaded = await data.getData();
    // Turns null into a rejected load, so that it can't be mistaken for a member without sessions.
    if (!loaded) throw new Error('The sessions did not load');
    return loaded;
  });
  // Waits for the sessions, because the event reports their number. That number includes disabled
  // ones: with five loaded and two disabled it is 5, though the list shows three.
  useEffect(() => {
    if (!sessions) return;
    QNAnalyticsController.startScreen('Session Picker');
    track(ANALYTICS_EVENT_NAMES._LOAD, 'scheduling session picker', {num_session: sessions.length});
  }, [sessions]);

  const choose = (session: SessionConfig) => {
    // The first choice wins, so more taps while the sheet closes change nothing. A session without
    // a URL can't be booked, and tapping it leaves the sheet open.
    if (chosen.current || !session.sessionUrl) return;
    chosen.current = session.sessionUrl;
    track(ANALYTICS_EVENT_NAMES._TAPPED, 'select_session', {
      num_team_members: session.sharedMembers?.length ?? 0,
      session_type: session.sessionType,
    });
    close();
  };
  // Runs for every way of closing. Without a choice the opener isn't told anything.
  const onClose = () => {
    dismiss();
    if (chosen.current) data.onSelect(chosen.current);
  };

  // Stays undefined until the sessions are there. An empty array means something else: they
  // loaded, but none is enabled.
  const sections = sessions && sectionsOf(sessions);
  // `data` is taken out because a section list gets its rows from `sections`. The rest of the
  // frame is passed on.
  const {data: _, ...frame} = useListFrame({
    ...load,
    data: sections,
    failureText: 'Sessions could not be loaded',
    empty: <NoSessions />,
  });

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={onClose}
      height={0.92 * SCREEN._HEIGHT}
      HeaderComponent={<PagesHeader>Pick session type</PagesHeader>}
      sectionListProps={{
        ...frame,
        sections: sections ?? [],
        // The position serves as key, so two sessions with equal fields still get different keys.
        keyExtractor: (_session: SessionConfig, index: number) => String(index),
        renderSectionHeader: ({section}) => (
          <PaperText accessibilityRole="header" style={[Typography.subtitle14, styles.section]}>
            {section.title}
          </PaperText>
        ),
        renderItem: ({item}: {item: SessionConfig}) => <ListItemView item={item} onSelect={choose} />,
        showsVerticalScrollIndicator: false,
      }}
    />
  );
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: 14,
    lineHeight: 54,
    letterSpacing: 0.3,
    color: Colors.GREY._TWO,
    backgroundColor: Colors.WHITE._ONE,
  },
});
