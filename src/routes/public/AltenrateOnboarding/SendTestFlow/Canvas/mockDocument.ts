/** What the drawn document shows; it follows the member's answers while they are given. */
export interface MockDocument {
  companyName: string;
  fullName: string;
  email: string;
  brandColor: string;
  /** Of a picture on the device; empty without one. */
  brandLogo: string;
  /** Two of them. */
  services: {displayName: string; price: string}[];
}
