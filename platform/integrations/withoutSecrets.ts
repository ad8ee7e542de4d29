const SECRET =
  '(?:passw|passcode|secret|token|card_?number|cvv|cvc|authorization|cookie|otp|(?:sms|email|login)_?code)';

/** A push token is an address, and the services that send push messages need it. */
const ADDRESS = /^(push|device)_?token$/i;

const secretKey = new RegExp(SECRET, 'i');
const secretInText = new RegExp(
  `([\\w$-]*${SECRET}[\\w$-]*\\\\*["']?\\s*[:=]\\s*)("(?:[^"\\\\]|\\\\.)*"|\\\\+"[^"]*"|[^\\s&,;}\\]]+)`,
  'gi',
);
const cardNumber = /\b\d(?:[ -]?\d){13,18}\b/g;

/** The check sum that every card number passes, and nine of ten other numbers do not. */
function isCardNumber(text: string) {
  const digits = [...text.replace(/\D/g, '')].reverse().map(Number);
  const sum = digits.reduce((total, digit, place) => {
    const weighed = place % 2 ? digit * 2 : digit;
    return total + (weighed > 9 ? weighed - 9 : weighed);
  }, 0);
  return sum % 10 === 0;
}

/** Most texts name no secret, and looking for one with its value takes many times as long. */
const withoutSecretsInText = (text: string) =>
  (secretKey.test(text) ? text.replace(secretInText, '$1***') : text).replace(cardNumber, number =>
    isCardNumber(number) ? '***' : number,
  );

/** The JSON text of what goes to an outside service: passwords, tokens and card numbers stay in the app. */
export const withoutSecrets = (value: unknown) =>
  JSON.stringify(value, (key, part) => {
    if (secretKey.test(key) && !ADDRESS.test(key)) return undefined;
    return typeof part === 'string' ? withoutSecretsInText(part) : part;
  });
