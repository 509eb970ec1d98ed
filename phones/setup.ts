import { clock } from './clock';
import { loadEngine } from './layOut';

beforeAll(loadEngine);
beforeEach(clock.hold);
afterEach(clock.release);
