const { TestEnvironment } = require('jest-environment-jsdom');

/** The window of the tests lacks what every browser has for calling a server. */
module.exports = class extends TestEnvironment {
  constructor(...args) {
    super(...args);
    Object.assign(this.global, { fetch, Headers, Request, Response, TransformStream });
  }
};
