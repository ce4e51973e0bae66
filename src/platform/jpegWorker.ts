// Answers a job with its JPEG, or with the reason why there is none.

import { encodeJpeg, type JpegJob } from './jpeg'

addEventListener('message', ({ data }: MessageEvent<JpegJob>) => {
  void encodeJpeg(data)
    .catch(String)
    .then((answer) => postMessage(answer))
})
