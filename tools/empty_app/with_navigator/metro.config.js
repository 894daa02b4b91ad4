// Hands this folder to the shared configuration, which derives the project's root from it.
module.exports = require('../metro_config')(__dirname);
