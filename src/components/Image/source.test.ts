import { getSource } from './source';

const pdf = require('../../../assets/pdf.png');
const word = require('../../../assets/word.png');
const none = require('../../../assets/img_empty.png');

const stored = 'https://files.oss-cn-hangzhou.example.com/coat.jpg';

test.each([
  [{ url: '' }, none],
  [{ url: 'https://a.example.com/coat.jpg', width: 80 }, 'https://a.example.com/coat.jpg'],
  [{ url: stored }, stored],
  [{ url: stored, width: 80 }, `${stored}?x-oss-process=image/resize,m_fill,w_80,h_80`],
  [{ url: stored, height: 120 }, `${stored}?x-oss-process=image/resize,m_fill,w_120,h_120`],
  [
    { url: stored, width: 80, height: 60, mode: 'm_lfit' },
    `${stored}?x-oss-process=image/resize,m_lfit,w_80,h_60`,
  ],
  [{ url: stored, width: 80, useOriginImage: true }, stored],
  [{ url: `${stored}/尺寸表.PDF`, width: 80 }, pdf],
  [{ url: '/工艺单.docx' }, word],
  [{ url: '/report.pdf?v=2' }, '/report.pdf?v=2'],
  [{ url: stored, uri: '/other.jpg' }, '/other.jpg'],
  [{ source: stored, url: '/report.pdf', width: 80 }, stored],
])('%j', (wanted, expected) => {
  expect(getSource(wanted)).toEqual(expected);
});
