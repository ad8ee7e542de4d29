/*
 * Parses the GraphQL documents once, when the module loads, so a syntax error shows at import and
 * not at the first request.
 */
import {parse} from '@0no-co/graphql.web';

const CARD_TYPES = [
  'BusinessDebitCard',
  'BusinessVirtualDebitCard',
  'IndividualDebitCard',
  'IndividualVirtualDebitCard',
];

export const GET_CUSTOMER_QUERY = parse(`
  query Customer($qnId: ID) {
    customer(qnId: $qnId) { id primaryAccount { id attributes { available } } }
  }
`);

export const SEND_2FA_CODE = parse(`
  mutation CreateTokenVerification($channel: UnitVerificationTokenChannel!) {
    createTokenVerification(channel: $channel)
  }
`);

export const CREATE_CUSTOMER_TOKEN = parse(`
  mutation CreateCustomerToken(
    $verificationToken: ID!, $verificationCode: ID!, $purpose: CustomerTokenPurpose!, $fingerprint: ID
  ) {
    createCustomerToken(
      verificationToken: $verificationToken
      verificationCode: $verificationCode
      purpose: $purpose
      fingerprint: $fingerprint
    ) { isMasked token expiresIn }
  }
`);

/**
 * Each name in `CARD_TYPES` becomes an inline fragment, such as `... on BusinessDebitCard { id
 * type attributes { last4Digits status } }`. A card of a type outside that list arrives without
 * `attributes`.
 */
export const GET_CUSTOMER_CARDS = parse(`
  query Cards {
    cards {
      id
      type
      ${CARD_TYPES.map(type => `... on ${type} { id type attributes { last4Digits status } }`).join('\n')}
    }
  }
`);
