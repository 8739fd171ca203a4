import { ServerApi } from '@/core/http/ServerApi';

export class ProfileVerificationAPI extends ServerApi {}
