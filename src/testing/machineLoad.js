const { availableParallelism, loadavg } = require('node:os');

/** The machine's load per processor core, from 1 to 6. Tests multiply their timeouts by it. */
exports.machineLoad = () => Math.min(6, Math.max(1, loadavg()[0] / availableParallelism()));
