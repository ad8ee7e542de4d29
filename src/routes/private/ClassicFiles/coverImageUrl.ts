import {SCREEN} from '@/constants/AppConstants/SCREEN';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

/** The cover of a file across the screen. */
export const coverImageUrl = (file: NonRealmWorkspaceFile | undefined, height: number) =>
  file?.coverImageCloudinary()?.chain().fill().height(height).width(Math.floor(SCREEN._WIDTH)).highDpr().PNG();
