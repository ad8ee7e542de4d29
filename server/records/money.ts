/** "$1,000.00" */
export const money = (amount: number, currency = 'USD') =>
  amount.toLocaleString('en-US', {style: 'currency', currency});

/** A price per unit with all of its decimals: "$0.145". */
export const unitMoney = (amount: number) =>
  amount.toLocaleString('en-US', {style: 'currency', currency: 'USD', maximumFractionDigits: 10});
