const Environment = require('@react-native/jest-preset/jest/react-native-env.js');

/** Stops all timers at the end of each test file, because those of a started app never end. */
module.exports = class extends Environment {
  timers = [];
  isOver = false;

  constructor(...args) {
    super(...args);
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = Object.assign((...task) => {
        // Code that is still running may set timers: these do nothing.
        if (this.isOver) return setTimeout(() => {});
        const timer = start(...task);
        this.timers.push(new WeakRef(timer));
        return timer;
      }, start);
    }
  }

  async teardown() {
    this.isOver = true;
    for (const timer of this.timers) clearTimeout(timer.deref());
    await super.teardown();
  }
};
