import { buffers, END, eventChannel } from 'redux-saga';
import type { ServerResponse } from '@/core/http/response';
import { UploadFailedException } from './exceptions';

type UploadEvent =
  | { progress: number; answer?: undefined; error?: undefined }
  | { answer: ServerResponse<object>; error?: undefined }
  | { error: UploadFailedException; answer?: undefined };

/** Channel with the events of an upload: its progress from 0 to 1, then the response or an error. */
export const requestChannel = (request: XMLHttpRequest) =>
  eventChannel<UploadEvent>((emit) => {
    const end = (event: UploadEvent) => {
      emit(event);
      emit(END);
    };
    const fail = () => end({ error: new UploadFailedException() });

    request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) emit({ progress: loaded / total });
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
    return typeof answer === 'object' && !Array.isArray(answer) && (answer as ServerResponse<object>);
  } catch {
    return undefined;
  }
}
