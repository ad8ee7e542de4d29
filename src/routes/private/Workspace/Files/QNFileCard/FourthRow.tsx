/*
 * Stacks up to three lines in a fixed order: offline copy, revisions, creator. A line is left out
 * when its data is missing, so the block can be empty. The lines share the layout of Line, and the
 * whole block fades in when the card mounts it.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {AnimatedView} from '@/platform/animation';
import {Icon} from '@/src/app/Components/images/Icon';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';

/** Shows who created a file, how many revisions it has, and whether the phone has it for offline use. */
export function FourthRow({file}: {file: NonRealmWorkspaceFile}) {
  const {owner, createdAt} = file;
  // Both a missing container and a count of 0 leave out the line. A count of 1 reads "1 revision",
  // and 3 reads "3 revisions".
  const revisions = file.fileVersionContainer?.nVersions;

  return (
    <AnimatedView animation="fadeIn" duration={200}>
      {file.hasOfflineFile() ? <Line icon={<Icon name="phone" />} text="Downloaded for offline use" /> : null}
      {revisions ? (
        <Line icon={<Icon name="retry" size={16} />} text={`${revisions} revision${revisions > 1 ? 's' : ''}`} />
      ) : null}
      {owner ? (
        <Line
          icon={<UserImage user={owner} imageWidth={48} displayWidth={24} />}
          text={`Created by ${owner.name} ${createdAt ? `on ${formatWithPattern(createdAt, 'MMM DD, YYYY')}` : ''}`}
        />
      ) : null}
    </AnimatedView>
  );
}

/**
 * The text takes the width that the icon leaves over, so a long name wraps instead of pushing past
 * the edge.
 */
const Line = ({icon, text}: {icon: ReactNode; text: string}) => (
  <View style={styles.line}>
    <View style={styles.icon}>{icon}</View>
    <PaperText style={styles.text}>{text}</PaperText>
  </View>
);

/**
 * The icon column is 26 wide, whatever the icon's own size, so the texts of the lines start at the
 * same place. The creator's picture, 24 wide, fits in it.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', marginTop: 12, paddingRight: 32, gap: 8},
  icon: {width: 26, alignItems: 'center'},
  text: {flex: 1, fontSize: 14, lineHeight: 24},
});
