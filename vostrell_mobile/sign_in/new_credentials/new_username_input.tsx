import { useBloc, useBlocState } from '../../../base/bloc_react';
import { UsernameRulesInput } from '../../common/fields/credential_fields';
import { Clear, RequestCheck, UsernameAvailabilityBloc } from './username_availability_bloc';

interface NewUsernameInputProps {
  name: string;
  isRequired: boolean;
  initialValue?: string;
  /** The customer's own name is never looked up. */
  currentName?: string;
}

/** A user name that says while it is typed whether it is still free. */
export function NewUsernameInput({ currentName, ...field }: NewUsernameInputProps) {
  const availability = useBloc(UsernameAvailabilityBloc);
  return (
    <UsernameRulesInput
      {...field}
      availability={useBlocState(availability)}
      onRulesChanged={(entry, allMet) =>
        availability.add(allMet && isNewName(entry, currentName) ? new RequestCheck(entry) : new Clear())
      }
    />
  );
}

/** An empty entry changes nothing, and letter case doesn't count. */
export const isNewName = (entry = '', currentName = '') =>
  entry !== '' && entry.toLowerCase() !== currentName.toLowerCase();
