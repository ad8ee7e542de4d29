const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** "Mar 05, 2027", from a day or an instant. */
export function dayInWords(text: string | null | undefined) {
  const [year, month, day] = text?.slice(0, 10).split('-') ?? [];
  return day ? `${MONTHS[Number(month) - 1]} ${day}, ${year}` : '';
}

const METHODS: Record<string, string> = {credit_card: 'Credit card', bank_account: 'Bank transfer'};

/** How a payment was made, as clients and members read it. */
export function methodInWords(method: string | null | undefined) {
  if (!method) return '';
  return METHODS[method] ?? method.charAt(0).toUpperCase() + method.slice(1);
}
