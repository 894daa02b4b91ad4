process.env.TZ = 'America/Los_Angeles'; // west of Greenwich, as the customers are

module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['./jest.setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/ios/', '/android/'],
};
