import {SCREEN} from '@/constants/AppConstants/SCREEN';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

/** Returns the URL of a file's cover image, as wide as the screen. */
export const coverImageUrl = (file: NonRealmWorkspaceFile | undefined, height: number) =>
  file?.coverImageCloudinary()?.chain().fill().height(height).width(Math.floor(SCREEN._WIDTH)).highDpr().PNG();
