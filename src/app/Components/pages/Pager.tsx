import {type ComponentType, type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {StyleSheet} from 'react-native';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {keptPages, pageBefore, withPage} from '@/src/app/Components/pages/pagerPages';

export interface PagerHandle {
  /** To go back, only use the index of a page that the member has been on. */
  goToPageIndex(index: number): void;
  getCurrentPageIndex(): number;
  goBack(): void;
}

export interface PagerProps {
  tabs: ComponentType[];
  onChangePage?(index: number): void;
  ref?: Ref<PagerHandle>;
}

const SLIDE_MS = 300;

/** A page is mounted when the member goes to it, and unmounted when they have gone back to an earlier page. */
export function Pager({tabs, onChangePage, ref}: PagerProps) {
  const [current, setCurrent] = useState(0);
  const [mounted, setMounted] = useState([0]);

  const goToPageIndex = (index: number) => {
    if (index > current) setMounted(withPage(keptPages(mounted, current), index));
    setCurrent(index);
    if (onChangePage) setTimeout(() => onChangePage(index));
  };

  useEffect(() => {
    const timer = setTimeout(() => setMounted(pages => keptPages(pages, current)), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [current]);

  useImperativeHandle(ref, () => ({
    goToPageIndex,
    getCurrentPageIndex: () => current,
    goBack() {
      const page = pageBefore(mounted, current);
      if (page !== undefined) goToPageIndex(page);
    },
  }));

  return (
    <PagerCarousel position={mounted.indexOf(current)} style={styles.pages}>
      {mounted.map(index => {
        const Page = tabs[index];
        return <Page key={index} />;
      })}
    </PagerCarousel>
  );
}

const styles = StyleSheet.create({pages: {paddingVertical: 6}});
