/*
 * Prepares the tiles of the pipeline bar and moves the bar when the selection changes. The tiles
 * report their start through onTileLayout into a ref, and the effect reads it to find the scroll
 * position. Refs are used because a new measurement needs no render.
 */
import {useEffect, useRef} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {PIPELINE_STAGE_STATUS} from '@/constants/AppConstants/PIPELINE_STAGE_STATUS';
import {wait} from '@/core/wait';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {afterAnimations} from '@/platform/animation/afterAnimations';

const MS_OF_REST = 300;
const LEFT_MARGIN = 10;

/**
 * Gives the two end tiles the same fields as a stage; their count is looked up by id.
 */
const pseudoStage = ({_KEY: id, _TITLE: nameCaps}: {_KEY: string; _TITLE: string}) => ({
  id,
  nameCaps,
  projectsCount: PipelineStagesController.projectsCountByStageId(id),
});

/** The bar scrolls so that the selected tile and the one before it are visible. */
export function usePipelineBarViewController(selectedStageId: string) {
  const barView = useRef<ScrollView>(null);
  const tileStarts = useRef<number[]>([]);

  const stages = PipelineStagesController.getStages().map(({id, nameCaps, active, category}) => ({
    id,
    nameCaps,
    projectsCount: active,
    isBooked: category === PIPELINE_STAGE_STATUS.BOOKED,
  }));
  // Is -1 for the two pseudo stages, which the effect handles by their ids.
  const position = stages.findIndex(({id}) => id === selectedStageId);
  const hasStages = stages.length > 0;

  useEffect(() => {
    if (!hasStages) return;
    // Each run has its own flag. If the selection changes during the pause, the cleanup clears it
    // and only the newest run scrolls.
    let isWanted = true;
    const scroll = async () => {
      await afterAnimations();
      await wait(MS_OF_REST);
      if (!isWanted) return;
      // For the third stage, position is 2 and the target is the start of tile 1: if that is 228,
      // the bar scrolls to 218. The first stage has only the active projects before it, so a
      // scroll by that tile's margin is enough.
      if (selectedStageId === PIPELINE.ARCHIVED._KEY) barView.current?.scrollToEnd();
      else if (selectedStageId === PIPELINE.ACTIVE_PROJECTS._KEY) barView.current?.scrollTo({x: 0});
      else if (position === 0) barView.current?.scrollTo({x: LEFT_MARGIN});
      else if (position > 0) barView.current?.scrollTo({x: tileStarts.current[position - 1] - LEFT_MARGIN});
    };
    void scroll();
    return () => {
      isWanted = false;
    };
  }, [selectedStageId, position, hasStages]);

  return {
    activeProjects: pseudoStage(PIPELINE.ACTIVE_PROJECTS),
    archivedProjects: pseudoStage(PIPELINE.ARCHIVED),
    stages,
    barView,
    // The index counts stages without the leading tile, just like position. The start is measured
    // inside the scrolled content, so it can be used as an offset.
    onTileLayout: (index: number) => (event: LayoutChangeEvent) => {
      tileStarts.current[index] = event.nativeEvent.layout.x;
    },
  };
}
