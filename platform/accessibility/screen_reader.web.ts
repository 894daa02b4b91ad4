let region: HTMLElement | undefined;
let forgetting: ReturnType<typeof setTimeout> | undefined;

/** Has the screen reader speak the text. */
export function announce(text: string) {
  if (!region) {
    region = document.createElement('div');
    region.ariaLive = 'assertive';
    region.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
    document.body.append(region);
  }
  region.textContent = '';
  setTimeout(() => (region!.textContent = text)); // the same text again is spoken again
  clearTimeout(forgetting);
  forgetting = setTimeout(() => (region!.textContent = ''), 5000); // who reads on later must not come across it
}

/** A browser has it spoken by its role, "status" or "alert". */
export const speakOfNews = (_text: string) => {};

/** In a browser the screen reader follows the focus. */
export const readFrom = (_view: unknown) => {};
export const readFirst = {};
