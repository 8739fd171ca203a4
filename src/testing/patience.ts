import { configure } from '@testing-library/react-native';
import { load } from './load';

// What a test waits for may have to be compiled first.
configure({ asyncUtilTimeout: 60_000 * load() });
jest.setTimeout(300_000 * load());
