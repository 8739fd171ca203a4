import { ServerApi } from '@/core/http/ServerApi';

export class EmailConfirmation extends ServerApi {}
