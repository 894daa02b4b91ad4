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

/** In a browser the screen reader follows the focus, which the layer of a dialog takes. */
export const readFrom = (_view: unknown) => {};
export const readFirst = {};

/** Has the customer go on here, when what they were at has made way for it. */
export function leadTo(view: unknown) {
  const element = view as HTMLElement | null;
  if (!element) return;
  if (element.tabIndex < 0) element.tabIndex = -1; // else a text takes no focus
  element.focus({ preventScroll: true });
}
