const PAUSE_MS = 500;

let end: ReturnType<typeof setTimeout> | undefined;

/**
 * Another page, or the answer to an act, brings another button to where the last tap was. It takes no tap until its words
 * can have been read.
 */
export function pauseButton() {
  clearTimeout(end);
  end = setTimeout(() => {
    end = undefined;
    document.querySelector('.main')?.removeAttribute('aria-disabled');
  }, PAUSE_MS);
}

export const isPaused = () => end !== undefined;
