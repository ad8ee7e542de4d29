/*
 * Joins the pieces of an activity into one sentence. Plain strings take the outer style, while a
 * piece with a look is nested as a text of its own, so the whole still wraps as a single
 * paragraph. An undefined piece shows nothing.
 */
import {StyleSheet, type TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import type {Piece} from './Piece';

export const ActivityText = ({pieces}: {pieces: Piece[]}) => (
  <PaperText style={styles.sentence}>
    {pieces.map((piece, index) =>
      piece && typeof piece === 'object' ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence never change places
        <PaperText key={index} style={styles[piece.look]}>
          {piece.text}
        </PaperText>
      ) : (
        piece
      ),
    )}
  </PaperText>
);

const text: TextStyle = {fontFamily: FONTS._PROXIMA_NOVA, fontSize: 16, lineHeight: 19};

/**
 * The keys strong, money and note are the values of a piece's look and are used for the lookup
 * above, so a new look needs a style here.
 */
const styles = StyleSheet.create({
  sentence: {...text, color: Colors.GREY._TWO},
  strong: {...text, fontWeight: '600', color: Colors.BLACK._TWO},
  money: {...text, fontWeight: '600', color: '#1E7B45'},
  note: {...text, fontSize: 14, fontWeight: '600', color: Colors.GREY._TWO},
});
