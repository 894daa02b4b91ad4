process.env.TZ = 'America/Los_Angeles'; // west of Greenwich, as the customers are

module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['./jest.setup.ts'],
  workerIdleMemoryLimit: '150MB', // a worker that has grown larger takes too long to end
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/ios/', '/android/'],
  moduleNameMapper: { '^(d3-shape|d3-path)$': '<rootDir>/node_modules/$1/dist/$1.js' }, // Jest reads no ES modules
};
