/** The insurer's shield with its initial cut out, 50 wide and 60 high. */
export const shieldOutline =
  'M25 0 L50 9 V29 C50 44 40 55 25 60 C10 55 0 44 0 29 V9 Z M12 17 L21.5 43 H28.5 L38 17 H31 L25 35 L19 17 Z';
