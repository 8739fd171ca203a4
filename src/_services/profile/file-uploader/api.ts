import { ServerApi } from '@/core/http/ServerApi';

export class ProfileFileUploaderAPI extends ServerApi {}
