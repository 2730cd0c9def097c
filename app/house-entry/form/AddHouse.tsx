import { useState } from 'react';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { claimIn, type HouseEntryParams } from '../params';
import type { Begun } from './begunHouse';
import { loadSavedClaim } from './completeClaim';
import { HouseSteps } from './HouseSteps';
import { loadOpening, type Opening } from './opening';
import { SavedClaim } from './SavedClaim';

/** Enters a new house or a claimed one, or edits a stored one. */
export function AddHouse({ route: { params } }: ScreenProps<'AddHouse'>) {
  return (
    <LoadedForm
      title={params.title}
      load={async () => (await loadSavedClaim(claimIn(params))) ?? loadOpening(params)}
    >
      {(loaded) =>
        'claim' in loaded ? (
          <SavedClaim {...loaded} params={params} />
        ) : (
          <Entry loaded={loaded} params={params} />
        )
      }
    </LoadedForm>
  );
}

/** If the house turns out to be stored already, the broker can go on with the stored one. */
function Entry({ loaded, params }: { loaded: Opening; params: HouseEntryParams }) {
  const [existing, setExisting] = useState<{ opening: Opening; begun: Begun }>();
  const opening = existing?.opening ?? loaded;
  return (
    <HouseSteps
      key={opening.start.roomId}
      opening={opening}
      params={existing ? { ...params, title: '编辑房源' } : params}
      begun={existing?.begun}
      onExisting={(found, begun) => setExisting({ opening: found, begun })}
    />
  );
}
