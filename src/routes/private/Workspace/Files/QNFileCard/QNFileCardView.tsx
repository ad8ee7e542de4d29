/*
 * Renders a classic file as a tappable card with title, status and type, and a chevron in the
 * corner that unfolds FourthRow. Tapping the card tracks the tap and then opens the file by its
 * id, while tapping the chevron only changes the local state. The component is an observer, so it
 * renders again when observable data that it read from the file changes.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {FileStatusAndExpirationView} from '@/src/app/Components/domain/FileStatusAndExpirationView';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {EntityContainer} from '../../Flows/EntityContainer';
import {FourthRow} from './FourthRow';
import {ThirdRow} from './ThirdRow';

interface QNFileCardViewProps {
  file: NonRealmWorkspaceFile;
  style?: StyleProp<ViewStyle>;
}

const page = ANALYTICS_PAGES.WORKSPACE_FILES;
/**
 * The page is set before the other properties are spread, so a property called page would replace
 * it.
 */
const trackTap = (action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {page, ...properties});

/** The card of a classic file, with its type and status. When it's expanded, it also shows who created the file. */
export const QNFileCardView = observer(function QNFileCardView({file, style}: QNFileCardViewProps) {
  // Belongs to this one card and lasts as long as it stays mounted. After a remount the card is
  // folded again.
  const [showDetails, setShowDetails] = useState(false);

  const toggleDetails = () => {
    // The state still holds the old value here, so unfolding is tracked and folding isn't.
    if (!showDetails) trackTap('file_info', {});
    setShowDetails(!showDetails);
  };
  const open = () => {
    // The fallback also covers an empty type, which ?? would let through. A type of "invoice" is
    // tracked as "file_invoice".
    const type = file.type || 'unknown-qn-file';
    trackTap(`file_${type}`, {type});
    void showFile(file.id);
  };

  // The phone icon disappears when the card is unfolded, because FourthRow then says the same in
  // words. The chevron needs its own label with the title, since a screen reader couldn't
  // otherwise tell the cards' buttons apart.
  const corner = (
    <View style={styles.corner}>
      {!showDetails && file.hasOfflineFile() ? (
        <Icon name="phone" size={16} accessibilityLabel="Downloaded for offline use" />
      ) : null}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${showDetails ? 'Hide' : 'Show'} details of ${file.title ?? 'this file'}`}
        aria-expanded={showDetails}
        onPress={toggleDetails}
        style={({pressed}) => [styles.toggle, showDetails && styles.unfolded, pressed && styles.pressed]}
      >
        <Icon name="chevron-down-16" />
      </Pressable>
    </View>
  );
  return (
    <EntityContainer onPress={open} corner={corner} style={style}>
      <PaperText numberOfLines={1} style={[Typography.title16, styles.title]}>
        {file.title}
      </PaperText>
      <FileStatusAndExpirationView
        fileState={file.getFileStatus()}
        isExpired={file.isFileCanceled()}
        fileVersion={file.activeFileVersion ?? undefined}
      />
      <ThirdRow type={file.type} style={styles.kind} />
      {showDetails ? <FourthRow file={file} /> : null}
    </EntityContainer>
  );
});

/**
 * The padding of the toggle enlarges its touch area by 14 on each side of the chevron. Unfolding
 * turns the chevron by 180 degrees, so one icon serves both states.
 */
const styles = StyleSheet.create({
  title: {marginBottom: 3},
  kind: {marginTop: 16},
  corner: {position: 'absolute', right: 0, bottom: 0, flexDirection: 'row', alignItems: 'center'},
  toggle: {marginRight: 10, marginBottom: 6, padding: 14},
  unfolded: {transform: [{rotate: '180deg'}]},
  pressed: {opacity: 0.6},
});
