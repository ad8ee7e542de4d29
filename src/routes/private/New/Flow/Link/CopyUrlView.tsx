/*
 * Shows a finished link with buttons to copy and share it, and names the people in the project
 * it's meant for. The names are shortened to a line by `participantLine`; a press on that line
 * opens the full list just above it. The list is placed by measuring where the line sits, and a
 * transparent layer under the list closes it on a press elsewhere.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {tryAndLog} from '@/core/tryAndLog';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {shareText} from '@/platform/share';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {FlowClient2FAIndicator} from '@/src/app/Components/domain/FlowClient2FAIndicator';
import {Icon} from '@/src/app/Components/images/Icon';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/share-link.svg';
import {participantLine} from './participantLine';

interface CopyUrlViewProps {
  flowId: string;
  title?: string;
  link: string;
  /**
   * Without it, there are no names, and the text doesn't mention clients.
   */
  workspaceId?: string;
}

export function CopyUrlView({flowId, title, link, workspaceId}: CopyUrlViewProps) {
  const [isListShown, setListShown] = useState(false);
  // The line's distance from the top of the column, reported by `onLayout`. It becomes the height
  // of the box that holds the full list. With 180, the box covers 0 to 180, and its 4 points of
  // bottom padding make the list end at 176, right above the line.
  const [lineTop, setLineTop] = useState(0);
  const project = workspaceId ? WorkspaceController.getWorkspaceById(workspaceId) : undefined;
  // A missing or empty name turns into an empty array, which `flatMap` drops. 'Ann', '' and 'Bo'
  // give two names, so neither the count nor the joined list has gaps.
  const names = (project?.getWorkspaceMemberExclusive() ?? []).flatMap(({fullName}) => fullName || []);
  // `left` is the number of names that didn't fit: 3 adds “ +3 more”, and 0 adds nothing.
  const {line, left} = participantLine(names);

  // The copied text is a whole sentence with the title, ready to paste into a message. Sharing
  // passes the bare link and gives the title as the subject instead.
  const copy = () => void ShareController.copyTextToClipboard(`Here’s a link to ${title}: ${link}`, 'Link copied');
  const options = {subject: title, dialogTitle: `Share ${EntityUINames.SMART_FILE_SINGLE}`};
  // The result is dropped, so a share that fails leaves this view unchanged and the member can
  // press again.
  const share = () => void tryAndLog('Sharing a link', () => shareText(link, options));
  // The closing layer and the list come last in the column, because later siblings are drawn on
  // top. The list has to follow the layer, or a press on the names would close it.
  return (
    <View style={styles.column}>
      <SvgImage source={picture} width={99} height={99} />
      <Header style={styles.centred}>{`Here’s a link to your ${EntityUINames.FILE_SINGLE}`}</Header>
      <PaperText style={[Typography.body16, styles.centred]}>
        {names.length ? 'Share this link with project clients and participants:' : 'Share this link:'}
      </PaperText>
      {names.length ? (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isListShown}
          onLayout={({nativeEvent}) => setLineTop(nativeEvent.layout.y)}
          onPress={() => setListShown(true)}
        >
          <PaperText numberOfLines={2} style={[Typography.emphasis16, styles.centred]}>
            {line}
            {left ? <PaperText style={styles.more}>{` +${left} more`}</PaperText> : null}
          </PaperText>
        </Pressable>
      ) : null}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Copy the link"
        onPress={copy}
        style={({pressed}) => [styles.link, pressed && styles.pressed]}
      >
        <PaperText numberOfLines={1} style={[Typography.body16, styles.address]}>
          {link}
        </PaperText>
        <Icon name="copy" color={Colors.GREY._TWO} />
      </Pressable>
      <QNActionButton size="large" text="SHARE LINK" onPress={share} />
      <View style={styles.secure}>
        <Icon name="lock" color={Colors.GREY._TWO} />
        <PaperText style={Typography.body14}>This link is secure</PaperText>
      </View>
      <FlowClient2FAIndicator flowId={flowId} hasText containerStyles={[styles.secure, styles.tappable]} />
      {isListShown ? (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Hide all names"
            onPress={() => setListShown(false)}
            style={styles.outside}
          />
          <View style={[styles.aboveLine, {height: lineTop}]}>
            <ScrollView nestedScrollEnabled style={styles.names} testID="Hint">
              <PaperText style={[Typography.body14, styles.name]}>{names.join(', ')}</PaperText>
            </ScrollView>
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * Some values depend on each other. The negative offsets of `outside` equal the padding of the
 * sheet's panel, 16 above and 24 on the other sides, so the layer reaches the panel's edges.
 * `box-none` lets presses beside the list fall through to that layer. `tappable` is 44 high for
 * the finger, but its margins of -6 take 12 off, so it uses the same 32 as the row above it.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: 12},
  centred: {textAlign: 'center', marginBottom: 0},
  more: {color: Colors.BLUE._THREE},
  outside: {position: 'absolute', top: -16, right: -24, bottom: -24, left: -24},
  aboveLine: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingBottom: 4,
    pointerEvents: 'box-none',
  },
  names: {flexGrow: 0, borderRadius: 8, backgroundColor: Colors._QUILLNEST_OPACITY},
  name: {paddingHorizontal: 16, paddingVertical: 12, textAlign: 'center', color: Colors.WHITE._ONE},
  link: {
    alignSelf: 'stretch',
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._THREE,
  },
  address: {flex: 1},
  pressed: {opacity: 0.6},
  secure: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32},
  tappable: {minHeight: 44, marginVertical: -6},
});
