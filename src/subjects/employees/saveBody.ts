import type { EmployeeDetail, Id } from '@/state';
import type { EmployeeValues } from './values';

/**
 * The service replaces all that it has stored about an employee. The loaded record is therefore sent back in
 * full, with its nested records flattened; later entries override earlier ones.
 */
export function toSaveBody(
  { group, places, birthday, phone, ...values }: EmployeeValues,
  shop_id?: Id,
  record?: EmployeeDetail,
) {
  const { other_info, identify, bank } = record ?? {};
  return {
    shop_id,
    is_passport: 0,
    is_bank: 0,
    ...record,
    ...other_info,
    region_id: places.region?.id ?? null,
    branch_id: places.branch?.id ?? null,
    department_id: places.department?.id ?? null,
    position_id: places.position?.id ?? null,
    // Without the field, the service keeps the group that somebody has, and with it the rights.
    group_id: group?.id ?? (record ? undefined : null),
    payroll_config_id: record?.payroll_config_obj?.id ?? '',
    payroll_config_element_id: record?.payroll_config_element_obj?.id ?? '',
    salary: record?.salary || null,
    sex: record?.sex || undefined,
    ...bank,
    ...values,
    phone: phone.number,
    phone_code: phone.code,
    is_identify: record?.is_identify ?? false,
    identify_card: identify?.identify_card ?? '',
    identify_date: identify?.identify_date?.slice(0, 10) || null,
    identify_issue_in: identify?.identify_issue_in ?? '',
    domicile: record?.permanent?.domicile ?? '',
    ethnic: other_info?.ethnic ?? '',
    religion: other_info?.religion ?? '',
    is_married: other_info?.is_married ?? 0,
    note: other_info?.note ?? '',
    educational_level_id: other_info?.educational_level_obj?.id ?? null,
    ...(birthday && { birthday }),
    // The bank account brings an `id` of its own.
    id: record?.id,
    is_root: record?.is_root,
  };
}
