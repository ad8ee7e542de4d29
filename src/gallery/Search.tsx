/*
 * Tries the autocomplete field against a short fixed list, with a query that resolves at once and
 * needs no server.
 */
import {StyleSheet, View} from 'react-native';
import {QNAutoComplete} from '@/src/app/Components/fields/QNAutoComplete';
import type {SearchRequest} from '@/src/app/Components/lists/LatestSearch';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Section} from './Section';

/**
 * The name doubles as the id, so a town may appear only once.
 */
const towns = ['Ashford', 'Ashland', 'Ashton', 'Bristol', 'Burlington'].map(name => ({id: name, name}));

/**
 * Matches the start of a name and ignores case: "ASH" finds Ashford, Ashland and Ashton, while
 * "ford" finds nothing. The request is returned beside the rows, so the caller can tell which
 * request a result belongs to.
 */
const searchQuery = async (text: string, req: SearchRequest) => ({
  req,
  rows: towns.filter(({name}) => name.toLowerCase().startsWith(text.toLowerCase())),
});

export const Search = () => (
  <Section name="Search">
    <View testID="given look" style={styles.frame}>
      <QNAutoComplete
        searchQuery={searchQuery}
        resultExtractor={({rows}) => rows}
        minLength={2}
        placeholder="Search towns"
        emptyState={() => <PaperText style={styles.empty}>No town of that name</PaperText>}
      />
    </View>
  </Section>
);

const styles = StyleSheet.create({frame: {height: 200}, empty: {padding: 14}});
