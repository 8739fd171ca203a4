interface CrashReportSettings {
  key: string;
  host: string;
  project: string;
}

export async function startCrashReports(_settings: CrashReportSettings) {}

export function setCrashReportUser(_user: { id: string } | null) {}

export function setCrashReportTag(_name: string, _value: string | boolean) {}
