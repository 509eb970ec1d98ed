/*
 * Checks that UnsentWork settles a handed-in parcel by itself once the record from the cloud names
 * its file.
 */
import { render, waitFor } from '@testing-library/react-native';
import { note, packParcel, unsentFor } from '../../outbox/parcels';
import { familyInCloud } from '../../testing/appInCloud';
import { memoryFiles } from '../../testing/memoryFiles';
import { workAt } from '../work';
import { UnsentWork } from './UnsentWork';

const target = { kind: 'trek_user_record/add', res_id: '7', section: 'EXTEND', section_id: 1 } as const;

// The address in the answer ends in left.mov before its query, the same name that was noted as
// storedAs. No button is pressed here.
test('an exploration that a screen finds in the cloud counts for its unit', async () => {
  const { app, cloud } = await familyInCloud('mei');
  memoryFiles().stored.set('/temporary/plums.mov', 'plums');
  const parcel = await packParcel(app, workAt('/temporary/plums.mov'), target, { isHandedIn: true });
  await note(parcel, { storedAs: 'left.mov', mayArrive: { within: 600_000 } });
  const answer = { id: 7, file: 'https://host/store/left.mov?signature=1' };
  render(<UnsentWork {...{ app, target, answer }} />);
  const told = () =>
    cloud.seen.filter(({ path }) => path === '/main/set_log').map(({ fields }) => fields.type);
  // The counting starts in an effect and goes on asynchronously, so both results are polled
  // together: one story logged, no parcel left.
  await waitFor(() => expect([told(), unsentFor(app, target)]).toEqual([['story'], undefined]));
});
