#include "economy/ads/AdMessages.h"
#include "gamelog/LogSystem.h"
#include "menu/home/MainMenuScene.h"
#include "net/SceneAnswer.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/DailyCheckBox.h"
#include "social/missions/MissionRefusals.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

using namespace Net;

namespace {

constexpr std::initializer_list<Refusal> kClaimRefusals{{GProtocol::ClaimRefusal::ReceivedBefore, StringId{952005}}};

void ShowAttended(const Ref<MainMenuScene>& scene, int day) {
  DailyCheckBox::Adjust_CheckElement(day);
  UserBase::Inst().InitPrevExchange();
  scene->Adjust_MoneyInfo();
}

void MarkAttended(const Ref<MainMenuScene>& scene, EventDailyData::EventData& event, int count) {
  if (event.lstReward.empty()) return;
  event.attendanceCount = count;
  event.isAttendance = true;
  ShowAttended(scene, count);
}

}  // namespace

SCENE_ANSWER(MainMenuScene, A_ATTENDANCE_INFO) {
  GProtocol::OnRecv_A_ATTENDANCE_INFO(in);
  if (!scene) return;
  const EventDailyData& events = UserBase::Inst().eventDailyData;
  if (events.weeklyData.bActive) GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Attendance_7Days);
  if (events.periodData.bActive) GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Attendance_14Days);
  DailyCheckBox::Open(DailyCheckBoxTapType::DailyCheck);
}

SCENE_ANSWER(MainMenuScene, A_DAILY_UPDATE_ATTENDANCE) {
  uint8_t count = 0;
  std::vector<DailyReward> rewards;
  Result result = GProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE(in, count, rewards);
  if (!result.isOK()) return Refuse(result, kClaimRefusals);
  if (rewards.empty()) return;
  UserBase::Inst().dailyData.btLoginCount = count;
  ShowAttended(scene, count);
}

SCENE_ANSWER(MainMenuScene, A_DAILY_UPDATE_COMEBACK) {
  uint8_t count = 0;
  DailyReward reward;
  Result result = GProtocol::OnRecv_A_DAILY_UPDATE_COMEBACK(in, count, reward);
  if (!result.isOK()) return Refuse(result, kClaimRefusals);
  if (!ItemTBL::Find(reward.rewardItemID)) return;
  NewDailyData& programme = UserBase::Inst().newDailyData;
  programme.loginCnt = programme.attend_RecvCount = count;
  ShowAttended(scene, count);
  programme.isNewUser() ? Log::LogSystem::OnSend_ItemGet_NewbeDailyCheck_Log(count)
                        : Log::LogSystem::OnSend_ItemGet_ReturnDailyCheck_Log(count);
}

SCENE_ANSWER(MainMenuScene, A_DAILY_UPDATE_ACCUMULATE_ATTENDANCE) {
  std::vector<DailyReward> rewards;
  Result result = GProtocol::OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(in, rewards);
  if (!result.isOK()) return Refuse(result, kClaimRefusals);
  if (rewards.empty()) return;
  ShowAttended(scene, 0);
}

SCENE_ANSWER(MainMenuScene, A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY) {
  uint8_t count = 0;
  Result result = GProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(in, count);
  if (!result.isOK()) return Refuse(result, kClaimRefusals);
  MarkAttended(scene, UserBase::Inst().eventDailyData.weeklyData, count);
}

SCENE_ANSWER(MainMenuScene, A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY) {
  uint8_t count = 0;
  Result result = GProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(in, count);
  if (!result.isOK()) return Refuse(result, kClaimRefusals);
  MarkAttended(scene, UserBase::Inst().eventDailyData.periodData, count);
}
