import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {dismissKeyboard} from '@/platform/keyboard';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';
import {Typography} from '@/src/app/Components/Typography';
import {rootStore} from '@/stores/rootStore';
import {highlighted, type Industry, industriesFor, ownIndustry} from './industries';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import type {Answer} from './useRegistrationFlowViewController';

interface RowProps {
  industry: Industry;
  search: string;
  isSelected?: boolean;
  isOwn?: boolean;
  onPress(industry: Industry): void;
}

function Row({industry, search, isSelected, isOwn, onPress}: RowProps) {
  const [before, match, after] = isOwn ? ['', industry.displayName, ''] : highlighted(industry.displayName, search);
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={!!isSelected}
      onPress={() => onPress(industry)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      {isOwn ? <Icon name="idea" color={Colors.BLUE._THREE} /> : null}
      <PaperText numberOfLines={1} style={[Typography.body18, isSelected && styles.match]}>
        {before}
        <PaperText style={styles.match}>{match}</PaperText>
        {after}
      </PaperText>
    </Pressable>
  );
}

/** What the new member does for a living. */
export const FillIndustry = observer(function FillIndustry({answer}: {answer: Answer}) {
  const [search, setSearch] = useState('');
  const {industry: chosen} = rootStore.alternateOnboardingStore.alternateOnboardingData;

  const choose = (industry: Industry) => {
    dismissKeyboard();
    if (industry.type !== 'other') setSearch('');
    answer({industry}, 'select_occupation', industry.type === 'other' ? industry.displayName : industry.type);
  };

  return (
    <View style={styles.page}>
      <OnboardingTitleAndSubtitle
        titleText="What do you do?"
        subTitleText="You’ll get content suited to your industry."
      />
      <View style={styles.field}>
        <PresetTextInput
          accessibilityLabel="Search industries"
          placeholder="Search industries"
          returnKeyType="done"
          disableErrorView
          value={search}
          onChangeText={text => setSearch(text.trimStart())}
          icon={<Icon name="search" color={Colors.GREY._TWO} />}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        {search.trim() ? <Row isOwn industry={ownIndustry(search.trim())} search="" onPress={choose} /> : null}
        {industriesFor(search.trim()).map(industry => (
          <Row
            key={industry.type}
            industry={industry}
            search={search.trim()}
            isSelected={industry.type === chosen?.type}
            onPress={choose}
          />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: {flex: 1},
  field: {paddingHorizontal: 20, paddingBottom: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 54, paddingHorizontal: 20},
  pressed: {opacity: 0.6},
  match: {fontWeight: '600', color: Colors.BLUE._THREE},
});
