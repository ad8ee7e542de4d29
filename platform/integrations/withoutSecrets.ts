const SECRET =
  '(?:passw|passcode|secret|token|card_?number|cvv|cvc|authorization|cookie|otp|(?:sms|email|login)_?code)';

/** Push tokens are kept, because the services that send push messages need them. */
const ADDRESS = /^(push|device)_?token$/i;

const secretKey = new RegExp(SECRET, 'i');
const secretInText = new RegExp(
  `([\\w$-]*${SECRET}[\\w$-]*\\\\*["']?\\s*[:=]\\s*)("(?:[^"\\\\]|\\\\.)*"|\\\\+"[^"]*"|[^\\s&,;}\\]]+)`,
  'gi',
);
const cardNumber = /\b\d(?:[ -]?\d){13,18}\b/g;

/** Checks the checksum that all card numbers have. Only one in ten other numbers passes. */
function isCardNumber(text: string) {
  const digits = [...text.replace(/\D/g, '')].reverse().map(Number);
  const sum = digits.reduce((total, digit, place) => {
    const weighed = place % 2 ? digit * 2 : digit;
    return total + (weighed > 9 ? weighed - 9 : weighed);
  }, 0);
  return sum % 10 === 0;
}

/** Most texts contain no names of secrets. Looking for a name together with its value takes many times longer. */
const withoutSecretsInText = (text: string) =>
  (secretKey.test(text) ? text.replace(secretInText, '$1***') : text).replace(cardNumber, number =>
    isCardNumber(number) ? '***' : number,
  );

/** Converts data for an outside service to JSON, without passwords, tokens and card numbers. */
export const withoutSecrets = (value: unknown) =>
  JSON.stringify(value, (key, part) => {
    if (secretKey.test(key) && !ADDRESS.test(key)) return undefined;
    return typeof part === 'string' ? withoutSecretsInText(part) : part;
  });
