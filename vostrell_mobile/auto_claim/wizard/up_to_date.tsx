import { Fragment, type ReactNode, useId, useState } from 'react';
import { usePageIsOpen } from '../../../base/place_in_stack';
import { useAutoClaim } from './auto_claim_page';

/** What stays true of a page, however often its step starts anew. */
export interface PageFacts {
  pageId: string;
  /** Back can lead from the summary to a page of the first pass, beneath which no summary lies. */
  liesOnSummary: boolean;
}

/**
 * "Edit" opens a step a second time, above the first. When the claim is changed there, the covered step starts anew
 * from it; else Back and "Continue" would save its old entries over the new ones.
 */
export function UpToDate({ step }: { step(page: PageFacts): ReactNode }) {
  const { autoClaimData: claim, hasReachedSummary = false } = useAutoClaim();
  const isCovered = !usePageIsOpen();
  const pageId = useId();
  const [liesOnSummary] = useState(hasReachedSummary);
  const [seen, setSeen] = useState({ claim, starts: 0 });
  if (claim !== seen.claim) setSeen({ claim, starts: hasReachedSummary && isCovered ? seen.starts + 1 : seen.starts });
  return <Fragment key={seen.starts}>{step({ pageId, liesOnSummary })}</Fragment>;
}
