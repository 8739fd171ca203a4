// A browser lacks only modules on demand.
require('expo/src/async-require');
