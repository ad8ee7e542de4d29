/*
 * Draws the settings row that tells when a file expires. The file's owner can press it to open the
 * expiration screen, and others see the same text without the arrow or the button role. The texts
 * are derived from the file on each render, and the row keeps no state of its own.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {openFileExpiration} from '@/controllers/ClassicFiles/fileSideScreens';
import {getExpirationString} from '@/core/common/dayLabels';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {payableNames} from '../payableNames';

interface ExpirationRowProps {
  file: NonRealmWorkspaceFile;
  componentId: string;
}

export const ExpirationRow = observer(function ExpirationRow({file, componentId}: ExpirationRowProps) {
  const isOwn = file.isOwnedByCurrUser();
  const isExpired = file.isFileCanceled();
  // A file without expiration data gives undefined for both values, which leaves out the second
  // line.
  const {period, startedOn} = file.autoExpiration ?? {};
  // 'now' and 'never' have no later end date to show, and a canceled file shows only its period,
  // in red. As `period` and `startedOn` are constants, TypeScript carries these checks into the
  // JSX, where `getExpirationString` needs both values.
  const hasEnd = !isExpired && startedOn && period && period !== 'now' && period !== 'never';
  return (
    <Pressable
      accessibilityRole={isOwn ? 'button' : undefined}
      disabled={!isOwn}
      onPress={() => void openFileExpiration(file, componentId)}
      style={({pressed}) => [styles.row, pressed && {opacity: 0.6}]}
    >
      <View style={styles.line}>
        <PaperText style={[Typography.title16, styles.title]}>Expire {payableNames(file).title}</PaperText>
        <PaperText style={[Typography.body14, styles.quiet, isExpired && styles.expired]}>
          {file.getAutoExpirationPeriod()}
        </PaperText>
        {isOwn ? <Icon name="chevron-down-16" color={Colors.GREY._TWO} /> : null}
      </View>
      {hasEnd ? (
        <PaperText style={[Typography.caption12, styles.quiet]}>
          {`This file will expire\n${getExpirationString(period, startedOn)}`}
        </PaperText>
      ) : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {justifyContent: 'center', gap: 6, minHeight: 60, paddingHorizontal: 14, paddingVertical: 12},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  title: {flex: 1},
  quiet: {color: Colors.GREY._TWO},
  expired: {color: Colors._QUILLNEST_RED},
});
