const Environment = require('@react-native/jest-preset/jest/react-native-env.js');

/** An app that has started has timers without an end: here they end with their test file. */
module.exports = class extends Environment {
  timers = [];
  isOver = false;

  constructor(...args) {
    super(...args);
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = Object.assign((...task) => {
        // What is still on its way goes on for a moment.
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
