import { withLessonBitRates } from './bitRates';

it('gives each codec one line of parameters, whether the offer had one for it or not', () => {
  const offer = ['a=rtpmap:111 opus/48000/2', 'a=fmtp:111 minptime=10', 'a=rtpmap:96 VP8/90000', 'a=rtcp-fb:96 nack'];
  expect(withLessonBitRates(offer.join('\r\n')).split('\r\n')).toEqual([
    'a=rtpmap:111 opus/48000/2',
    'a=fmtp:111 cbr=1;maxaveragebitrate=40000;minptime=10',
    'a=rtpmap:96 VP8/90000',
    'a=fmtp:96 x-google-start-bitrate=1500',
    'a=rtcp-fb:96 nack',
  ]);
});
