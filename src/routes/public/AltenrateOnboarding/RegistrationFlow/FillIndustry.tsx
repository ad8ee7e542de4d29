/*
 * Lets the member pick an industry from a list that narrows with the search text, or use that text
 * as an industry of their own. The search is local state, while the chosen industry is read from
 * the store, so the mark in the list follows the store after answer has been called. Every row,
 * own or listed, goes through choose.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {dismissKeyboard} from '@/platform/keyboard';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {TextFieldIcon} from '@/src/app/Components/fields/TextFieldIcon';
import {rootStore} from '@/stores/rootStore';
import {InputListItem} from './InputListItem';
import {type Industry, industriesFor, ownIndustry} from './industries';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import type {Answer} from './useRegistrationFlowViewController';

const ids = TestIds.ONBOARDING.INDUSTRY;

export const FillIndustry = observer(function FillIndustry({answer}: {answer: Answer}) {
  const [search, setSearch] = useState('');
  const [isFocused, setFocused] = useState(false);
  const {industry: chosen} = rootStore.alternateOnboardingStore.alternateOnboardingData;

  // A blank search offers no entry of the member's own. Otherwise it stands above the matches,
  // even when there are some.
  const own = search.trim() ? ownIndustry(search.trim()) : undefined;

  const choose = (industry: Industry) => {
    dismissKeyboard();
    // The row for the member's own text exists only while there is a search, so clearing it would
    // remove the row just tapped. For a listed industry the search has done its work, and the full
    // list returns.
    if (industry.type !== 'other') setSearch('');
    // The type 'other' alone would not tell what was entered, so the display name is passed in its
    // place.
    answer({industry}, 'select_occupation', industry.type === 'other' ? industry.displayName : industry.type);
  };

  // Only leading spaces are removed while typing, because cutting the trailing one would make a
  // second word impossible to type. For " hair " the field keeps "hair " and the list is searched
  // for "hair". With 'handled', a tap on a row selects it even while the keyboard is open.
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
          testID={ids._INDUSTRY_TEXT_INPUT}
          returnKeyType="done"
          disableErrorView
          value={search}
          onChangeText={text => setSearch(text.trimStart())}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          left={<TextFieldIcon icon="search" color={isFocused ? Colors.BLUE._THREE : Colors.GREY._TWO} />}
          contentStyle={styles.search}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" testID={ids._INDUSTRY_LIST}>
        {own ? <InputListItem icon={own.icon} name={own.displayName} onPress={() => choose(own)} /> : null}
        {industriesFor(search.trim()).map(industry => (
          <InputListItem
            key={industry.type}
            name={industry.displayName}
            search={search.trim()}
            isSelected={industry.type === chosen?.type}
            onPress={() => choose(industry)}
          />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: {flex: 1},
  field: {paddingHorizontal: 20, paddingBottom: 8},
  search: {paddingLeft: 0, fontSize: 22, lineHeight: 30},
});
