import { useEffect, useState } from 'react';
import { GeolocationProvider, type Position } from '../../../platform/phone/places';

/** Where a map shows an address; nothing as long as that is not known. */
export function usePosition(address: string | undefined): Position | undefined {
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    GeolocationProvider.positionOf(address).then(
      found => isWanted && setPosition(found),
      error => console.log(`An address was not found: ${error}`),
    );
    return () => void (isWanted = false);
  }, [address]);
  return position;
}
