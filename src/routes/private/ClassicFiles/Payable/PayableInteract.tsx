/*
 * Lays out the recap of a payable file: cover, draft warning, summary rows, payment plan and the
 * buttons at the bottom. `usePayableInteract` supplies the file and the actions, and this
 * component hands them down to the parts. Until the file is there, a spinner takes the place of
 * the rows, and the cover can't be pressed. As an observer, it renders again when MobX values that
 * it reads change.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {createScrollOffset, LeadingScrollView} from '@/platform/scrollOffset';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {FillIntoDarkView} from '@/src/app/Components/screens/FillIntoDarkView';
import {FileButtons} from '../Interact/FileButtons';
import {QNFileForegroundView} from '../QNFileForegroundView';
import {DraftWarning} from './DraftWarning';
import {PayableSummaryView} from './PayableSummaryView';
import {PaymentPlanView} from './PaymentPlanView';
import {usePayableInteract} from './usePayableInteract';

/**
 * Used twice: the cover gets the full 270, and the dark layer gets half of it, 135.
 */
const COVER_HEIGHT = 270;

interface PayableInteractProps {
  componentId: string;
  data: FileScreenData;
}

/** The screen of a proposal or an invoice. Its web page is hidden, and only checks the contract. */
export const PayableInteract = observer(function PayableInteract({componentId, data}: PayableInteractProps) {
  const recap = usePayableInteract(componentId, data);
  const {file, buttons} = recap;
  // The initializer runs once, so the scroll view and the dark layer share one offset for as long
  // as the screen is mounted.
  const [scrollY] = useState(createScrollOffset);
  const canEdit = Boolean(file?.canEdit());
  // The logo needs more than the right to edit the file: the connected user must also own the
  // company. A member who can edit but isn't the owner can change only the cover.
  const canEditLogo = canEdit && UserStoreAccessors.getConnectedUserEntity()?.isCompanyOwner;

  // The web page is mounted though it isn't displayed, because its messages still have to reach
  // `recap.onMessage`.
  return (
    <View style={styles.screen}>
      {recap.hasPage ? (
        <PersistentWebViewWrapper
          name="fileView"
          componentId={componentId}
          onMessage={recap.onMessage}
          style={styles.outOfSight}
        />
      ) : null}
      <LeadingScrollView offset={scrollY} contentContainerStyle={styles.content}>
        <QNFileForegroundView
          height={COVER_HEIGHT}
          file={file}
          onPress={file && canEdit ? () => void WorkspaceFilesController.changeCover(file, recap.page) : undefined}
          onCompanyPress={
            file && canEditLogo ? () => void WorkspaceFilesController.changeIcon(file, recap.page, false) : undefined
          }
        />
        {file ? (
          <>
            <DraftWarning file={file} />
            <PayableSummaryView file={file} recap={recap} />
            <PaymentPlanView file={file} workspace={recap.workspace} open={recap.openPlan} />
          </>
        ) : (
          <ProgressCircle indeterminate progress={0} color={Colors.BLUE._THREE} style={styles.loading} />
        )}
      </LeadingScrollView>
      <FillIntoDarkView scrollY={scrollY} height={COVER_HEIGHT / 2} />
      <FileButtons {...buttons} disabled={recap.isEmpty} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  outOfSight: {display: 'none'},
  content: {paddingBottom: 32},
  loading: {alignSelf: 'center', marginTop: 80},
});
