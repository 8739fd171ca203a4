import { ServerApi } from '@/core/http/ServerApi';

export class FriendBonusAPI extends ServerApi {}
