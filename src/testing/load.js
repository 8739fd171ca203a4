const { availableParallelism, loadavg } = require('node:os');

/**
 * How many programs share a processor: so many times longer than on a quiet machine a test waits for anything. There is
 * an end to it, so that a fault shows.
 */
exports.load = () => Math.min(6, Math.max(1, loadavg()[0] / availableParallelism()));
