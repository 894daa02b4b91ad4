import { useBloc } from '../../../base/bloc_react';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { type OtherParties, SaveOtherParty, SkipOtherParties } from '../auto_claim_events';
import type { AutoClaimCollision } from '../models/auto_claim_collision';
import { type AdditionalInfo, followAdditionalInfo } from '../wizard/additional_info';
import { openSummary, useAutoClaim, useClaimForm } from '../wizard/auto_claim_page';
import type { PageFacts } from '../wizard/up_to_date';

export interface OtherPartyPage extends PageFacts {
  /** None for a new entry from the summary. */
  entryId?: string;
}

/** The entry that a page edits or adds. A new one stays the page's own, so that Back and "Continue" don't add it twice. */
export function useOtherParty<Answers>(
  parties: OtherParties,
  { pageId, entryId = pageId }: OtherPartyPage,
  answersOf: (stored: AutoClaimCollision) => Answers,
) {
  const bloc = useBloc(AutoClaimBloc);
  const entries = useAutoClaim().autoClaimData[parties] ?? [];
  const stored = entries.find(entry => entry.entryId === entryId);
  return {
    stored,
    form: useClaimForm<Answers>(entryId, stored && answersOf(stored)),
    saveAndGoOn(entry: AutoClaimCollision, answers: AdditionalInfo) {
      bloc.add(new SaveOtherParty(parties, entry.copyWith({ entryId })));
      followAdditionalInfo(answers, entryId);
    },
  };
}

export function SkipButton({ parties }: { parties: OtherParties }) {
  const bloc = useBloc(AutoClaimBloc);
  const skip = () => {
    bloc.add(new SkipOtherParties(parties));
    openSummary('DATE_TIME');
  };
  return <TextButton text="Skip" onPressed={skip} />;
}
