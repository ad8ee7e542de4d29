/*
 * Draws a card for an attached file, with its icon and name and, if the sender is known, a line
 * about who sent it and when. Sender and date come from the message if the caller passes them, and
 * from the file itself otherwise. A press is reported to analytics with the kind of document, and
 * opens the file if it has a URL.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {EntityContainer} from '../Flows/EntityContainer';
import {documentKind} from './documentKind';
import {LibraryFileIcon} from './LibraryFileIcon';
import {openAttachment} from './openAttachment';

/**
 * Lists just what the card reads, nearly all of it optional, so different kinds of file objects
 * fit.
 */
interface Attachment {
  url?: string | null;
  name?: string | null;
  assetName?: string | null;
  fullFileName?(): string;
  fileType?: string | null;
  creatorId?: string;
  createdAt?: string;
}

interface FileAttachmentCardViewProps {
  file: Attachment;
  /** The sender of the message that contained the file. Not set for files that were attached to the project itself. */
  senderId?: string;
  /**
   * Falls back to the file's creation date, independently of `senderId`: passing one without the
   * other mixes message and file data.
   */
  sentOn?: Date;
}

export const FileAttachmentCardView = observer(function FileAttachmentCardView({
  file,
  senderId = file.creatorId,
  sentOn = file.createdAt ? parseDate(file.createdAt) : undefined,
}: FileAttachmentCardViewProps) {
  // `||` also skips empty names, so the first non-empty one of the three is shown.
  const name = file.fullFileName?.() || file.name || file.assetName;
  // If no user is found, the whole line about the sender is left out, including the date.
  // Otherwise it reads for example "Sent by Ann on Mar 05, 2030", or ends after the name if there
  // is no date.
  const sender = NonRealmUserManager.instance.getById(senderId);

  const onPress = () => {
    // Runs before the URL is checked, so taps on files that can't be opened are counted too.
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'on_file', {
      page: ANALYTICS_PAGES.WORKSPACE_FILES,
      type: `attachment_${documentKind(file.fileType).kind}`,
    });
    if (file.url) openAttachment(file);
  };

  return (
    <EntityContainer onPress={onPress}>
      <View style={styles.header}>
        <LibraryFileIcon file={file} />
        <PaperText style={styles.name}>{name}</PaperText>
      </View>
      {sender ? (
        <View style={styles.sender}>
          <UserImage user={sender} imageWidth={80} displayWidth={18} />
          <PaperText style={styles.sent}>
            {`Sent by ${sender.name} ${sentOn ? `on ${formatWithPattern(sentOn, 'MMM DD, YYYY')}` : ''}`}
          </PaperText>
        </View>
      ) : null}
    </EntityContainer>
  );
});

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 17, minHeight: 49},
  name: {flex: 1, fontSize: 19, lineHeight: 23, fontWeight: '500'},
  sender: {flexDirection: 'row', alignItems: 'center', marginTop: 10, gap: 14, paddingRight: 23},
  sent: {flex: 1, fontSize: 15, lineHeight: 18},
});
