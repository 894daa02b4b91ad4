/** Leaves out the parts that are absent or empty, and their separators with them. */
export const joined = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);
