let before: unknown;
let onTop: unknown;

/** Browsers press with clicks, not with touches, and count them. */
addEventListener('click', event => event.detail > 1 && onTop !== before && event.stopPropagation(), true);

export function isSecondTap(_touch: unknown, nowOnTop: unknown): boolean {
  [before, onTop] = [onTop, nowOnTop];
  return false;
}
