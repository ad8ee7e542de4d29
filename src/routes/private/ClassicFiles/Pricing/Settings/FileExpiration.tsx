/*
 * Lets the member choose how long a file stays open. A tap on an option changes only local state,
 * and SAVE hands the choice to the controller, so leaving with the top bar or Android's back
 * button discards it. The screen can be a modal or a pushed screen, and `isModal` decides both how
 * it closes and which top bar button it listens to.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {BUTTON} from '@/constants/AppConstants/BUTTON';
import {Colors} from '@/constants/Colors';
import {FILE_EXPIRATION_OPTIONS} from '@/constants/DomainConstants/FILE_EXPIRATION_OPTIONS';
import {Screens} from '@/constants/Screens';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {getExpirationString} from '@/core/common/dayLabels';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {Icon} from '@/src/app/Components/images/Icon';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {usePricingScreen} from '../usePricingScreen';

interface FileExpirationProps {
  componentId: string;
  /**
   * `isModal` must match the way the screen was opened: a modal is dismissed, a pushed screen is
   * popped.
   */
  data: {fileId: string; isModal: boolean};
}

const {_BACK, _CLOSE} = Screens.WORKSPACE_FILE.EXPIRATION;

export function FileExpiration({componentId, data: {fileId, isModal}}: FileExpirationProps) {
  // The file is looked up once, on the first render, and kept while the screen is mounted. If none
  // is found, no option is selected and no dates are shown.
  const [file] = useState(() => WorkspaceFilesController.getFileById(fileId));
  // A file that has run out reports 'expired', which is turned into 'now' so that it can match an
  // option value. For example, 'expired' becomes 'now', while 'never' stays as it is.
  const [selected, setSelected] = useState(() => {
    const period = file?.getAutoExpirationPeriodSelected();
    return period === 'expired' ? 'now' : period;
  });
  // The date under each option is counted from this stored start, not from the moment of choosing.
  // Without a start the options have no date line.
  const startedOn = file?.autoExpiration?.startedOn;
  const leave = () =>
    isModal ? NavigationAdapter.dismissModal(componentId, 'expiration') : NavigationAdapter.pop(componentId);
  // The SAVE handler doesn't close the screen itself. It only starts the update, without waiting
  // for it, and `leave` is passed in here.
  const answer = useSinglePress(leave);
  usePricingScreen(componentId, 'File Expiration ', isModal ? _CLOSE : _BACK, leave);
  useOnMount(() =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, ANALYTICS_PAGES.FILE._EDIT_EXPIRATION),
  );

  // `selected` is undefined when the file gave no period and nothing was tapped. SAVE then sends
  // 'never'.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.list}>
        {FILE_EXPIRATION_OPTIONS.map(({value, displayText, icon}) => (
          <ChoiceRow key={value} isSelected={value === selected} onPress={() => setSelected(value)} style={styles.row}>
            <Icon name={icon} color={Colors.BLACK._TWO} />
            <View style={styles.texts}>
              <PaperText style={value === selected ? Typography.title16 : Typography.body16}>{displayText}</PaperText>
              {startedOn && value !== 'never' && value !== 'now' ? (
                <PaperText style={[Typography.caption12, {color: Colors.GREY._TWO}]}>
                  {getExpirationString(value, startedOn)}
                </PaperText>
              ) : null}
            </View>
          </ChoiceRow>
        ))}
      </ScrollView>
      <QNGradientButtonWrapper
        isFloating
        isEnabled
        buttonText="SAVE"
        onPress={answer(
          () => void WorkspaceFilesController.updateFileExpirationSettingAndUpdate(fileId, selected ?? 'never'),
        )}
      />
    </View>
  );
}

/**
 * The bottom padding adds 16 to the button height, so the last option can be scrolled clear of the
 * floating SAVE button.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  list: {paddingBottom: BUTTON._SPECIAL_HEIGHT + 16},
  row: {minHeight: 54, paddingVertical: 8, borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  texts: {flex: 1, gap: 2},
});
