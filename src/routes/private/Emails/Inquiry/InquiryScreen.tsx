/*
 * Lists the questions and answers of an inquiry and offers a way to reply to it. The hook supplies
 * the data and the actions, and the screen renders one of three states: a loader, the answers with
 * a sheet that holds a drafted reply, or the answers with a floating button for writing one by
 * hand. As a MobX observer it renders again when the store values read by the hook change.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MagicDraftActionSheet} from '../MagicDraft/MagicDraftActionSheet';
import {type InquiryProps, useInquiryViewController} from './useInquiryViewController';

/** Shows a lead's answers in the contact form. A sheet above them has the AI draft for a reply. */
export const InquiryScreen = observer(function InquiryScreen(props: InquiryProps) {
  // The sheet gets this same object, so both work with one set of state and one timer. A second
  // call of the hook in the sheet would create its own.
  const inquiry = useInquiryViewController(props);
  const {isLoading, inquiryData, aiResponseData, onReplyManually} = inquiry;

  // Renders the sheet after this screen, so that Android's back button calls the sheet's handler first.
  const [isDrawn, setDrawn] = useState(false);
  // Until this runs, a screen with a draft shows neither the sheet nor the button, as the draft
  // has already ruled the button out.
  useOnMount(() => setDrawn(true));

  // Hooks must stay above this early return, because React needs the same hooks in each render.
  if (isLoading) {
    return (
      <View style={[styles.screen, styles.loading]}>
        <NewBrandLoader scale={0.7} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.answers, aiResponseData && styles.behindSheet]}
      >
        {inquiryData.map(({question, answer}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a form may ask the same thing twice
          <View key={index} style={styles.answer}>
            <PaperText accessibilityRole="header" style={Typography.title18}>
              {question}
            </PaperText>
            <PaperText style={[Typography.body18, !answer && styles.blank]}>
              {answer || '(Field was left blank)'}
            </PaperText>
          </View>
        ))}
      </ScrollView>
      {aiResponseData ? (
        isDrawn && (
          <MagicDraftActionSheet
            workspaceId={props.workspaceId}
            source={props.source}
            data={aiResponseData}
            inquiry={inquiry}
          />
        )
      ) : (
        <QNGradientButtonWrapper isFloating isEnabled buttonText="COMPOSE REPLY" onPress={onReplyManually} />
      )}
    </View>
  );
});

/**
 * The 80 below the answers keeps the last one clear of the floating button. `behindSheet` comes
 * later in the style array and replaces that value. A padding in percent is measured against the
 * parent's width, so on a screen 400 wide it is 360.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  loading: {alignItems: 'center', justifyContent: 'center'},
  answers: {paddingTop: 16, paddingHorizontal: 16, paddingBottom: 80},
  behindSheet: {paddingBottom: '90%'},
  answer: {gap: 4, paddingBottom: 30},
  blank: {fontFamily: FONTS.PROXIMA_NOVA._REGULAR, fontStyle: 'italic', color: Colors.GREY._TWO},
});
