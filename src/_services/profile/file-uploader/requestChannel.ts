import { buffers, END, eventChannel } from 'redux-saga';
import type { ServerResponse } from '@/core/http/response';
import { readJson } from '@/core/readJson';
import { UploadFailedException } from './exceptions';

type UploadEvent =
  | { progress: number; response?: undefined; error?: undefined }
  | { response: ServerResponse<object>; error?: undefined }
  | { error: UploadFailedException; response?: undefined };

/** Channel with the events of an upload: its progress from 0 to 1, then the response or an error. */
export const requestChannel = (request: XMLHttpRequest) =>
  eventChannel<UploadEvent>((emit) => {
    const finish = (event: UploadEvent) => {
      emit(event);
      emit(END);
    };
    const emitFailure = () => finish({ error: new UploadFailedException() });

    request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) emit({ progress: loaded / total });
    });
    request.upload.addEventListener('error', emitFailure);
    request.upload.addEventListener('abort', emitFailure);
    request.addEventListener('readystatechange', () => {
      if (request.readyState !== request.DONE) return;
      const body = request.status === 200 && readJson(request.responseText);
      if (body && typeof body === 'object' && !Array.isArray(body)) finish({ response: body });
      else emitFailure();
    });
    // `END` closes the channel. It then ignores a second report of the same failure, and there is nothing to clean up.
    return () => {};
  }, buffers.expanding());
