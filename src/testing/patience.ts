import { configure } from '@testing-library/react-native';

// What a test waits for comes at once on an idle machine, and much later on a busy one.
configure({ asyncUtilTimeout: 60_000 });
