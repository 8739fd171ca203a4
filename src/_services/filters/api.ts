/*
 * Gives filters their own `ServerApi` subclass, which adds no requests.
 */
import { ServerApi } from '@/core/http/ServerApi';

export class FiltersAPI extends ServerApi {}
