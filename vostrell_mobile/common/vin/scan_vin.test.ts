import { canReadBarcodes, readBarcodes } from '../../../platform/phone/barcodes';
import * as camera from '../../../platform/phone/camera';
import { scanVin } from './scan_vin';

jest.mock('../../../platform/phone/barcodes');
jest.mock('../../../platform/phone/camera', () => ({
  ...jest.requireActual('../../../platform/phone/camera'),
  takePicture: jest.fn(),
}));

const vin = '2HGFE2F59NH512846';
const failed = { failure: 'scanFailed' };
const takePicture = jest.mocked(camera.takePicture);

beforeEach(() => {
  jest.mocked(canReadBarcodes).mockReturnValue(true);
  takePicture.mockClear().mockResolvedValue({ uri: 'file:///photo.jpg' });
});

test.each([
  [[vin.toLowerCase()], { vin }],
  [[`I${vin}`], { vin }],
  [[`I${vin}0`], { vin }],
  [[`II${vin}0`], { vin }],
  [['{"errorCode":3}', vin], { vin }],
  [['{"errorCode":3}'], failed],
  [[vin, 'PLANT-4471'], failed],
  [[''], failed],
  [[], failed],
])('a photo with the barcodes %j gives %j', async (barcodes, result) => {
  jest.mocked(readBarcodes).mockResolvedValue(barcodes);
  expect(await scanVin()).toEqual(result);
});

test('a closed camera is no failure; a refused one is told from a broken reader', async () => {
  takePicture.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new camera.CameraAccessDenied());
  jest.mocked(readBarcodes).mockRejectedValue(new Error('unreadable picture'));
  expect([await scanVin(), await scanVin(), await scanVin()]).toEqual([undefined, { failure: 'cameraDenied' }, failed]);
});

test('a build without the reader asks for no photo', async () => {
  jest.mocked(canReadBarcodes).mockReturnValue(false);
  expect(await scanVin()).toEqual({ failure: 'notAvailable' });
  expect(takePicture).not.toHaveBeenCalled();
});
