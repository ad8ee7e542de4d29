/** The id of the overlay that covers the sign-up form while the server creates the account. */
export const SIGN_UP_COVER = 'CreateUserLoader';
