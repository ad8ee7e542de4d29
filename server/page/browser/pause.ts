const PAUSE_MS = 500;

let end: ReturnType<typeof setTimeout> | undefined;

/**
 * When another page is shown or a response arrives, a new button appears where the client has just tapped. It ignores
 * taps for half a second, so that nobody presses it before reading its text.
 */
export function pauseButton() {
  clearTimeout(end);
  end = setTimeout(() => {
    end = undefined;
    document.querySelector('.main')?.removeAttribute('aria-disabled');
  }, PAUSE_MS);
}

export const isPaused = () => end !== undefined;
