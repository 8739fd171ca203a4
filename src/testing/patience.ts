import { configure } from '@testing-library/react-native';
import { load } from './load';

// Generous timeouts, because modules may have to be compiled first.
configure({ asyncUtilTimeout: 60_000 * load() });
jest.setTimeout(300_000 * load());
