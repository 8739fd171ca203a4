import { RegisterNotification } from '@/system/notifications/registry';

RegisterNotification({});
