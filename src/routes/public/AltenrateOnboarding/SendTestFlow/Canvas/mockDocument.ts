export interface MockDocument {
  companyName: string;
  fullName: string;
  email: string;
  brandColor: string;
  /** The URI of an image on the device, or an empty string. */
  brandLogo: string;
  /** There are always two. */
  services: {displayName: string; price: string}[];
}
