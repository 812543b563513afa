const { default: Sequencer } = require('@jest/test-sequencer');

/** Without the times of an earlier run, Jest begins with the largest files. The tours take longest, in three lines each. */
module.exports = class extends Sequencer {
  sort(tests) {
    const isTour = ({ path }) => /e2e.tour/.test(path);
    const sorted = super.sort(tests);
    return [...sorted.filter(isTour), ...sorted.filter((test) => !isTour(test))];
  }
};
