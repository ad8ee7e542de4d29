/*
 * Turns a project's state into the label, icon and chevron that StageView draws. The cases are
 * checked in order: hidden from the pipeline, archived, then the stage that
 * PipelineStagesController finds.
 */
import {PIPELINE_STAGE_STATUS} from '@/constants/AppConstants/PIPELINE_STAGE_STATUS';
import {Colors} from '@/constants/Colors';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';

interface Staged {
  /** "hidden" if the project isn't shown in the pipeline. */
  stageId?: string | null;
  isArchived?: boolean | null;
  event?: object | null;
}

interface StageChip {
  label: string;
  icon?: {name: string; color: string};
  hasChevron: boolean;
}

const NOT_TRACKED = 'NOT TRACKED';
const ARCHIVED = {name: 'archived-16', color: Colors._QUILLNEST_RED};
const BOOKED = {name: 'booked-16', color: Colors._HOSPITAL_GREEN_ICONS};

/** Members of another business are guests. They see the stage, but can't change it. */
const isGuests = (event: Staged['event']) => !!event && 'isInViewMode' in event && !!event.isInViewMode;

export function stageChip({stageId, isArchived, event}: Staged): StageChip {
  // Comes before the archived case, so a project that is both hidden and archived reads “NOT
  // TRACKED” with the archive icon.
  if (stageId === 'hidden') return {label: NOT_TRACKED, icon: isArchived ? ARCHIVED : undefined, hasChevron: false};
  // The chevron is set even for guests here; StageView also checks canMove before it draws it.
  if (isArchived) return {label: 'ARCHIVED', icon: ARCHIVED, hasChevron: true};

  // An unknown stage or one with an empty name is labelled “NOT TRACKED” too, but keeps the
  // chevron for members who aren't guests.
  const stage = PipelineStagesController.getStageById(stageId);
  return {
    label: stage?.nameCaps || NOT_TRACKED,
    icon: stage?.category === PIPELINE_STAGE_STATUS.BOOKED ? BOOKED : undefined,
    hasChevron: !isGuests(event),
  };
}
