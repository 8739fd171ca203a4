import { ServerApi } from '@/core/http/ServerApi';

export class ProfilePrivacyAPI extends ServerApi {}
