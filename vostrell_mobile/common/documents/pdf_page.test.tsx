import { render, screen } from '@testing-library/react-native';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { PdfPage } from './pdf_page';

jest.mock('../../../platform/documents/share_pdf', () => ({ sharePdf: async () => {} }));

const getBytes = jest.spyOn(ApiProvider, 'getBytes');
const bytesOf = (text: string) => Uint8Array.from(text, sign => sign.charCodeAt(0)).buffer;
const open = () => render(<PdfPage document={{ documentId: 'a/1' }} title="Bill" color="green" />);

test('a document can be shared once it is there', async () => {
  getBytes.mockResolvedValue(bytesOf('%PDF-1.4'));
  open();
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
  expect(await screen.findByRole('button', { name: 'Share' })).toBeTruthy();
  expect(getBytes.mock.lastCall![0].path).toBe('documents/a%2F1');
});

test.each([
  ['does not have', () => getBytes.mockRejectedValue(new MobileException(404, {}))],
  ['answers with something else', () => getBytes.mockResolvedValue(bytesOf('<html>'))],
])('a document that the service %s leaves nothing to share', async (_, answer) => {
  answer();
  open();
  expect(await screen.findByText("This can't be right.")).toBeTruthy();
  expect(screen.getByText('Our system must be down temporarily. Please try again later.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
});
