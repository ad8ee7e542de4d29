/*
 * Shows the lead forms in the store as a list, or a spinner, a reload view or an introduction in
 * its place. The view controller starts the loading and supplies the handlers, while the forms
 * themselves are read from the store. As an observer, the screen draws again when the store's
 * values change.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {SPINNER} from '@/constants/AppConstants/SPINNER';
import {Colors} from '@/constants/Colors';
import {Lottie} from '@/platform/lottie';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import leads from '@/src/assets/animations/lead-forms.json';
import {rootStore} from '@/stores/rootStore';
import {LeadFormsItem} from './LeadFormsItem';
import {useLeadFormsViewController} from './useLeadFormsViewController';

export const LeadFormsScreen = observer(function LeadFormsScreen({componentId}: {componentId: string}) {
  const {status, reload, close, onPressLeadForm, onThreeDotsPress} = useLeadFormsViewController(componentId);
  const {leadFormsList: forms, isLoading} = rootStore.leadForms;

  // The store decides whether there is something to show, and `status` only chooses between
  // spinner and reload view. This check has to come before the one for an empty list, or a member
  // with forms would see the introduction until they are loaded.
  if (isLoading) {
    return status === 'failed' ? (
      <View style={styles.screen}>
        <ReloadView onReloadPress={reload} />
      </View>
    ) : (
      <PendingView progressType={SPINNER} progressColor={Colors._QUILLNEST} style={styles.screen} />
    );
  }
  // At this point loading is over, so an empty list means that there are no forms.
  if (!forms.length) return <NoForms onDone={close} />;

  return (
    <View style={styles.screen}>
      <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis16, styles.header]}>
        {`${forms.length} Lead Forms`}
      </PaperText>
      <VirtualList
        data={forms}
        keyExtractor={({_id}) => _id}
        renderItem={({item, index}) => (
          <LeadFormsItem form={item} index={index} onPress={onPressLeadForm} onThreeDotsPress={onThreeDotsPress} />
        )}
      />
    </View>
  );
});

/**
 * Forms can't be created here, so the only action is to leave: the button closes the screen.
 */
const NoForms = ({onDone}: {onDone(): void}) => (
  <View style={[styles.screen, styles.empty]}>
    <Lottie source={leads} style={styles.animation} />
    <PaperText accessibilityRole="header" style={[Typography.display24, styles.centred]}>
      Turn leads into projects, automatically.
    </PaperText>
    <PaperText style={[Typography.body16, styles.centred]}>
      Head over to desktop to create a form, and then send it out to leads. Responses will automatically create a
      project and get you started.
    </PaperText>
    <QNActionButton text="GOT IT" theme="primary alternative" size="large" onPress={onDone} />
  </View>
);

/**
 * `flexShrink` lets the animation give way on a low screen, so that the texts and the button below
 * keep their room.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  header: {paddingHorizontal: 14, paddingVertical: 16},
  empty: {justifyContent: 'flex-end', gap: 16, paddingHorizontal: 24, paddingBottom: 32},
  animation: {flexShrink: 1, aspectRatio: 1},
  centred: {textAlign: 'center'},
});
