/*
 * Lists the versions of a file as radio rows and switches the file to the one that is pressed. The
 * file comes from a callback in the props, and the row whose number equals the file's current
 * version is drawn as selected. A press goes through the single-press wrapper, which is also given
 * the close handler, then is tracked and passed to the controller with the file and the version
 * number.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {selectVersion} from '@/controllers/ClassicFiles/fileSideScreens';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmFileVersion} from '@/model/entities/NonRealmFileVersion';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {FileStatusView} from '@/src/app/Components/domain/FileStatusView';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface SelectFileVersionProps {
  componentId: string;
  data: {getFile(): NonRealmWorkspaceFile};
}

const analytics = {pageName: 'Select File Version Screen View'};

/**
 * A version without a sent date is a draft, even if it is marked as booked. A sent one gives
 * booked when that flag is set and otherwise undefined, which leaves the row without a status
 * badge.
 */
const stateOf = ({sentOn, isBooked}: NonRealmFileVersion) => (sentOn ? (isBooked ? 'booked' : undefined) : 'draft');

export function SelectFileVersion({componentId, data: {getFile}}: SelectFileVersionProps) {
  // Called on every render, so the selection follows whatever file the callback returns at that
  // time.
  const file = getFile();
  const close = () => NavigationAdapter.dismissModal(componentId, 'AA20');
  useNavigationScreen(componentId, analytics, close, id => {
    if (id === Screens.WORKSPACE_FILE.SELECT_VERSION._CLOSE) close();
  });
  // One wrapper is shared by the rows; each row passes its own action to it.
  const answer = useSinglePress(close);

  // The payment count and status describe the file as it is before the switch, because tracking
  // comes ahead of selectVersion.
  const choose = (version: number) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'version_number', {
      payments: file.getNumberOfPayments(),
      file_type: file.type,
      status: file.getFileStatus(),
    });
    void selectVersion(file, version);
  };

  return (
    <ScrollView accessibilityRole="radiogroup" style={styles.screen}>
      {[...(file.getFileVersions() ?? [])].map(version => {
        const {fileVersion, sentOn} = version;
        // The shown version can still be pressed, and it takes the same path as the others.
        const isShown = fileVersion === file.fileVersion;
        const state = stateOf(version);
        return (
          <ChoiceRow
            key={fileVersion}
            isSelected={isShown}
            onPress={answer(() => choose(fileVersion))}
            style={styles.row}
          >
            <PaperText
              style={isShown ? Typography.emphasis16 : Typography.body16}
            >{`Version ${fileVersion}`}</PaperText>
            {state ? (
              <FileStatusView
                fileState={state}
                fileVersion={fileVersion}
                isMoreThenOneVersion={file.isMoreThenOneVersion()}
                style={styles.state}
              />
            ) : null}
            <View style={styles.gap} />
            <PaperText style={[Typography.body14, styles.date]}>
              {sentOn ? formatWithPattern(sentOn, 'MMM D, YYYY') : ''}
            </PaperText>
          </ChoiceRow>
        );
      })}
    </ScrollView>
  );
}

/**
 * The flexible gap takes the free width, which pushes the date to the right edge whether or not a
 * badge is present.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  row: {minHeight: 54},
  state: {alignSelf: 'center'},
  gap: {flex: 1},
  date: {color: Colors.GREY._TWO},
});
