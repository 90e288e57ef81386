const { packagesLeftOut } = require('./scripts/phoneServices');

const dependencies = {};
for (const platform of ['android', 'ios']) {
  for (const name of packagesLeftOut(platform)) {
    dependencies[name] = { platforms: { ...dependencies[name]?.platforms, [platform]: null } };
  }
}

module.exports = { dependencies };
