import { buffers, END, eventChannel } from 'redux-saga';
import type { Answer } from '@/core/http/answer';
import { UploadFailedException } from './exceptions';

type UploadNews =
  | { progress: number; answer?: undefined; error?: undefined }
  | { answer: Answer<object>; error?: undefined }
  | { error: UploadFailedException; answer?: undefined };

/** How an upload goes: its progress from 0 to 1, and at the end the answer, or that there is none. */
export const requestChannel = (request: XMLHttpRequest) =>
  eventChannel<UploadNews>((tell) => {
    const end = (news: UploadNews) => {
      tell(news);
      tell(END);
    };
    const fail = () => end({ error: new UploadFailedException() });

    request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) tell({ progress: loaded / total });
    });
    request.upload.addEventListener('error', fail);
    request.upload.addEventListener('abort', fail);
    request.addEventListener('readystatechange', () => {
      if (request.readyState !== request.DONE) return;
      const answer = request.status === 200 && readRecord(request.responseText);
      if (answer) end({ answer });
      else fail();
    });
    return () => {};
  }, buffers.expanding());

function readRecord(text: string) {
  try {
    const answer: unknown = JSON.parse(text);
    return typeof answer === 'object' && !Array.isArray(answer) && (answer as Answer<object>);
  } catch {
    return undefined;
  }
}
