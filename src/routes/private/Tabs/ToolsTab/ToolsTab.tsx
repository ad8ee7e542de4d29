/*
 * Lays out the tools tab as a scrolling list of sections, with the footer and the time tracker bar
 * outside the scroll area. As an `observer`, the component renders again when observable state
 * read during its render changes, including what `ToolsGrid` and `isWidgetShown` read.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {ToolsGrid} from '@/controllers/Tools/ToolsGrid';
import {TimeTrackerBar} from '@/src/app/Components/domain/TimeTrackerBar';
import {TabFooter} from '@/src/routes/private/NewSetupGuide/TabFooter';
import {GridItem} from './GridItem';
import {Section} from './Section';
import {useToolsTab} from './useToolsTab';

/** The features of the app that don't belong to a single project. */
export const ToolsTab = observer(function ToolsTab({componentId}: {componentId: string}) {
  useToolsTab(componentId);

  // Titles and texts serve as React keys, so a title has to be unique among the sections and a
  // text within its section.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, isWidgetShown() && styles.overWidget]}>
        {ToolsGrid.getGridItems().map(section => (
          <Section key={section.title} section={section}>
            {section.data.map(item => (
              <GridItem key={item.text} item={item} />
            ))}
          </Section>
        ))}
      </ScrollView>
      <TabFooter />
      <TimeTrackerBar />
    </View>
  );
});

/**
 * `overWidget` comes second in the style array, so its 138 replaces the 100 of `content`.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  content: {paddingTop: 16, paddingBottom: 100},
  overWidget: {paddingBottom: 138},
});
