// A report as the server writes it for those who settle it.

import type { Aliases } from '@/lib/wire'

type ReportAlias =
  | ('action_text' | 'admin_name' | 'comment_content' | 'comment_images' | 'content' | 'create_time')
  | ('create_time_text' | 'created_at' | 'createtime' | 'desc' | 'handle_action' | 'handle_result')
  | ('handle_result_text' | 'handle_status' | 'handle_text' | 'handler' | 'handler_name' | 'image')
  | ('nickname' | 'note' | 'object_id' | 'object_type' | 'operator' | 'post')
  | ('postId' | 'post_content' | 'post_id' | 'post_title' | 'process_result' | 'process_status')
  | ('process_time_text' | 'proofs' | 'reasonText' | 'reason_key' | 'remark' | 'report_id')
  | ('report_reason' | 'reporter_name' | 'result_status' | 'result_text' | 'state' | 'state_text')
  | ('status_text' | 'status_type' | 'targetContent' | 'targetId' | 'targetType' | 'target_id')
  | ('target_images' | 'target_post_id' | 'target_title' | 'target_type' | 'time' | 'type')
  | ('type_text' | 'update_time_text' | 'updatetime' | 'updatetime_text' | 'user' | 'username')

export interface WireReportTarget extends Aliases<'content'> {
  type: string
  id: number
  /** The post of a reported comment. */
  post_id?: number
  title?: string
  images?: string[]
}

export interface WireReport extends Aliases<ReportAlias> {
  id: number
  status: number
  reason_code: number
  reason_text: string
  reason: string
  description: string
  images: string[]
  reporter: { id: number; nickname: string }
  target: WireReportTarget
  target_content: string
  createtime_text: string
  /** What was done, by whom and when; only of a settled one. */
  action?: string
  operator_name?: string
  handle_time_text?: string
}
