let hasSeenMethods = false;

/**
 * With large text or in a low window, the payment methods can be below the screen, and one of them is already selected.
 * Then the first tap on "Pay" only scrolls to them. Returns true if it did.
 */
export function scrollToMethods() {
  const second = document.querySelector('.choice + .choice .method strong');
  const footer = document.querySelector('.client > footer');
  if (hasSeenMethods || !second || !footer) return false;
  hasSeenMethods = true;
  if (second.getBoundingClientRect().bottom <= footer.getBoundingClientRect().top) return false;
  second.closest('.choices')?.scrollIntoView({block: 'center'});
  return true;
}
