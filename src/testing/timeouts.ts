import { configure } from '@testing-library/react-native';
import { machineLoad } from './machineLoad';

// Generous timeouts, because modules may have to be compiled first.
configure({ asyncUtilTimeout: 60_000 * machineLoad() });
jest.setTimeout(300_000 * machineLoad());
