#include "menu/home/MainMenuSceneProtocol.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemTBL.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "menu/home/MainMenuScene.h"
#include "net/Request.h"
#include "shell/global/DataGlobalProtocol.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/DailyCheckBox.h"
#include "social/events/HotTimeEvent.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/NewComBackMissionUI.h"
#include "user/UserBase.h"

using namespace Net;

void MainMenuSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  using Self = MainMenuSceneProtocol;
  static constexpr std::pair<PROTOCOL_TYPE, void (Self::*)(PacketRead&)> kRoutes[] = {
      {A_DAILY_UPDATE_ATTENDANCE, &Self::OnRecv_A_DAILY_UPDATE_ATTENDANCE},
      {A_DAILY_UPDATE_COMEBACK, &Self::OnRecv_A_DAILY_UPDATE_COMEBACK},
      {A_COMEBACKMISSION_REWARD, &Self::OnRecv_A_COMEBACK_MISSION_REWARD},
      {A_HOTTIME_INFO, &Self::OnRecv_A_HOTTIME_INFO},
      {A_DAILY_UPDATE_ACCUMULATE_ATTENDANCE, &Self::OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE},
      {A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY, &Self::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY},
      {A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY, &Self::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY},
      {A_ATTENDANCE_INFO, &Self::OnRecv_A_ATTENDANCE_INFO},
  };
  for (auto [routed, handler] : kRoutes) {
    if (routed == id) return (this->*handler)(in);
  }
  SceneProtocol::OnRecvMessage(id, in);
}

void MainMenuSceneProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE() { GProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE(); }
void MainMenuSceneProtocol::OnSend_R_DAILY_UPDATE_COMEBACK() { GProtocol::OnSend_R_DAILY_UPDATE_COMEBACK(); }
void MainMenuSceneProtocol::OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE() {
  GProtocol::OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE();
}
void MainMenuSceneProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY() {
  GProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY();
}
void MainMenuSceneProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY() {
  GProtocol::OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY();
}
void MainMenuSceneProtocol::OnSend_R_HOTTIME_INFO() { Request(PROTOCOL_TYPE::R_HOTTIME_INFO); }

void MainMenuSceneProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE(PacketRead& in) {
  uint8_t count = 0;
  std::vector<DailyReward> rewards;
  if (!GProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE(in, count, rewards).isOK() || rewards.empty()) return;
  UserBase::Inst().dailyData.btLoginCount = count;
  ShowAttended(count);
}

void MainMenuSceneProtocol::OnRecv_A_DAILY_UPDATE_COMEBACK(PacketRead& in) {
  uint8_t count = 0;
  DailyReward reward;
  if (!GProtocol::OnRecv_A_DAILY_UPDATE_COMEBACK(in, count, reward).isOK() || !ItemTBL::Find(reward.rewardItemID))
    return;
  NewDailyData& programme = UserBase::Inst().newDailyData;
  programme.loginCnt = programme.attend_RecvCount = count;
  ShowAttended(count);
}

void MainMenuSceneProtocol::OnRecv_A_COMEBACK_MISSION_REWARD(PacketRead& in) {
  int itemID = 0, count = 0;
  uint8_t isCard = 0;
  if (!GProtocol::OnRecv_A_COMEBACK_MISSION_REWARD(in, itemID, count, isCard).isOK()) return;
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (programme.hasProgramme()) {
    const std::string& title = Manage::Utility::GetString(programme.isNewUser() ? 936003 : 936031);
    BoxMessage message{.msg = Manage::Utility::GetStringFormat(936036, programme.mission_Current - 1, title),
                       .onMsg = &OnClickGetItemOK};
    if (isCard == 1) {
      MessageItemBoxExUI::OpenDialog(itemID, 1, 0, false, message);
    } else {
      MessageItemBoxExUI::OpenDialog(itemID, count, message);
    }
  }
  if (scene) scene->Adjust_MoneyInfo();
}

void MainMenuSceneProtocol::OnClickGetItemOK(MsgID id) {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (id == MsgID::Ok) NewComBackMissionUI::Refresh(programme.mission_Current, programme.mission_ClearCount);
}

void MainMenuSceneProtocol::OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(PacketRead& in) {
  std::vector<DailyReward> rewards;
  if (GProtocol::OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(in, rewards).isOK() && !rewards.empty()) ShowAttended(0);
}

void MainMenuSceneProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(PacketRead& in) {
  uint8_t count = 0;
  if (!GProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(in, count).isOK()) return;
  MarkAttended(UserBase::Inst().eventDailyData.weeklyData, count);
}

void MainMenuSceneProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(PacketRead& in) {
  uint8_t count = 0;
  if (!GProtocol::OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(in, count).isOK()) return;
  MarkAttended(UserBase::Inst().eventDailyData.periodData, count);
}

void MainMenuSceneProtocol::OnRecv_A_ATTENDANCE_INFO(PacketRead& in) {
  GProtocol::OnRecv_A_ATTENDANCE_INFO(in);
  const EventDailyData& events = UserBase::Inst().eventDailyData;
  DataGlobalProtocol& global = DataGlobalProtocol::Inst();
  if (events.weeklyData.bActive) global.OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Attendance_7Days);
  if (events.periodData.bActive) global.OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Attendance_14Days);
  DailyCheckBox::Open(DailyCheckBoxTapType::DailyCheck);
}

// The main menu shows no hot times, so they are read and not kept.
void MainMenuSceneProtocol::OnRecv_A_HOTTIME_INFO(PacketRead& in) {
  Answer(PROTOCOL_TYPE::R_HOTTIME_INFO, in);
  if (in.remaining() == 0) return;
  HotTimeEvent event;
  for (int left = in.ReadCount(); left > 0; --left)
    in.Into(event.btMode, event.btDetail, event.nExpireTime, event.btType, event.nValue);
  for (int left = in.ReadCount(); left > 0; --left) {
    in.Into(event.nSeq, event.btMode, event.btDetail, event.nExpireTime, event.btType, event.btPlayType,
            event.nPlayCount, event.nMaxCount, event.nItemUID, event.nItemCount);
  }
}

void MainMenuSceneProtocol::MarkAttended(EventDailyData::EventData& event, int count) {
  if (event.lstReward.empty()) return;
  event.attendanceCount = count;
  event.isAttendance = true;
  ShowAttended(count);
}

void MainMenuSceneProtocol::ShowAttended(int day) {
  DailyCheckBox::Adjust_CheckElement(day);
  UserBase::Inst().InitPrevExchange();
  if (scene) scene->Adjust_MoneyInfo();
}
