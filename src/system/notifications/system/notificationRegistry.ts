import { RegisterNotification } from '../registry';

RegisterNotification({});
