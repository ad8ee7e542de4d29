/*
 * Shows the virtual debit card under its title, or explains why it is absent. The card view needs
 * both a card and a customer token; once it has them, it is drawn whatever the load status. In all
 * other cases Reason chooses a spinner, a message or a retry from the status and from whether a
 * card is known.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {loadBanking} from '@/controllers/Finance/loadBanking';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import type {LoadStatus} from '@/src/app/Components/lists/useLoaded';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {DebitCard as Card} from '@/stores/financeRecords';
import {DebitCard} from './DebitCard';

interface CardPanelProps {
  card?: Card;
  /** The token for the bank's view of the card. Without it, the card can't be shown. */
  customerToken?: string;
  status: LoadStatus;
}

/**
 * The card id as key makes React mount a fresh DebitCard for another card, so its loading and
 * details state start over.
 */
export const CardPanel = ({card, customerToken, status}: CardPanelProps) => (
  <>
    <PaperText accessibilityRole="header" style={[Typography.display24, styles.title]}>
      Virtual debit card {card?.last4Digits}
    </PaperText>
    {card && customerToken ? (
      <DebitCard
        key={card.id}
        cardId={card.id}
        last4Digits={card.last4Digits}
        customerToken={customerToken}
        containerStyle={styles.panel}
      />
    ) : (
      <View style={[styles.panel, styles.note, status === 'loading' && styles.waiting]}>
        <Reason status={status} hasCard={!!card} />
      </View>
    )}
  </>
);

/**
 * Loading is tested first, since a missing token may still arrive. A known card is tested before
 * failure, so the last line is reached when loading has neither failed nor found a card.
 */
function Reason({status, hasCard}: {status: LoadStatus; hasCard: boolean}) {
  if (status === 'loading') return <Spinner size={48} />;
  if (hasCard) return <PaperText style={styles.text}>Your card cannot be shown here</PaperText>;
  if (status === 'failed') return <LoadFailure text="Your card could not be loaded" onRetry={loadBanking} />;
  return <PaperText style={styles.text}>You have no active virtual card</PaperText>;
}

const styles = StyleSheet.create({
  title: {marginTop: 32, marginBottom: 16},
  panel: {padding: 16, borderRadius: 8, backgroundColor: Colors.WHITE._ONE},
  note: {minHeight: 50, justifyContent: 'center', padding: 0},
  waiting: {minHeight: 180, alignItems: 'center'},
  text: {...Typography.body14, marginHorizontal: 16, color: Colors.GREY._TWO},
});
