#include "social/missions/daily/DailyMission.h"

#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/missions/MissionRefusals.h"
#include "social/missions/daily/DailyMissionMessages.h"
#include "social/missions/daily/DailyMissionUI.h"
#include "social/missions/daily/MissionDailyManager.h"
#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

namespace {

constexpr std::string_view kDailyMissionRefresh = "DailyMission";

/// Tells the user why the server refused, and requests the list again: another device or midnight may have changed it.
void RefuseAndReload(Net::Result result) {
  Net::Refuse(result, kMissionRefusals);
  GProtocol::OnSend_R_DAILY_MISSION_INFO();
}

}  // namespace

void DailyMission::Enter() {
  constexpr StringId kMissions{951000}, kDailyMissions{951001};
  MissionSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, kMissions, kDailyMissions);
  ui = sceneUI()->ActiveUI(sceneType).As<DailyMissionUI>();
  ui->AllReceiveAction = {this, &DailyMission::AllReceiveAction};
  ui->action = {this, &DailyMission::MissionItemAction};
  ui->SetOnClickAD({this, &DailyMission::OnClickAD});
  GProtocol::OnSend_R_DAILY_MISSION_INFO();
  for (RefreshType type : {RefreshType::Shop_Close, RefreshType::Attendance})
    RefreshUI::Register(kDailyMissionRefresh, type, [] { GProtocol::OnSend_R_DAILY_MISSION_INFO(); });
  GProtocol::OnSend_N_DAILY_UPDATE();
}

void DailyMission::Exit() {
  RefreshUI::Remove(kDailyMissionRefresh);
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

void DailyMission::RecvInfo() {
  const MissionDailyManager& missions = MissionDailyManager::Inst();
  ui->Refresh(missions.m_missionDailyList, missions.m_EventmissionData);
}

void DailyMission::AllReceiveAction() {
  std::vector<int> claimable;
  for (const MissionDailyData& mission : MissionDailyManager::Inst().m_missionDailyList) {
    if (mission.eState == MissionState::Reward) claimable.push_back(mission.m_data->nUID);
  }
  if (!claimable.empty()) GProtocol::OnSend_R_DAILY_MISSION_REWARD(claimable);
}

void DailyMission::MissionItemAction(int nUID) {
  const MissionDailyManager& missions = MissionDailyManager::Inst();
  if (nUID == DailyMissionUI::kEvent) {
    const MissionDailyEventData& event = missions.m_EventmissionData;
    if (event.nCurCount >= event.nMaxCount) GProtocol::OnSend_R_DAILY_MISSION_EVENT_REWARD();
  } else if (const MissionDailyData* mission = missions.GetMissionDailyData(nUID)) {
    if (mission->eState == MissionState::Reward) return void(GProtocol::OnSend_R_DAILY_MISSION_REWARD({nUID}));
    AppMove::Action(mission->m_data->nLink_Type, mission->m_data->nLink_SubType);
  }
}

void DailyMission::OnClickAD() {
  GProtocol::OnSend_R_COMMERCIAL_BOX_REWARD(ToInt(AdvertisingData::Type::DailyMission));
}

SCENE_ANSWER(MissionScene, A_DAILY_MISSION_INFO) {
  GProtocol::OnRecv_A_DAILY_MISSION_INFO(in);
  if (AdManager::Inst().IsActiveTimeAD(ADTIMELIMIT::DailyMission))
    GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::DailyMission);
  if (auto missions = scene->Shown<DailyMission>()) missions->RecvInfo();
}

SCENE_ANSWER(MissionScene, A_DAILY_MISSION_REWARD) {
  std::vector<int> rewarded;
  if (Net::Result result = GProtocol::OnRecv_A_DAILY_MISSION_REWARD(in, rewarded); !result.isOK())
    return RefuseAndReload(result);
  MainTopUI::RefreshMyMoney();
  if (auto missions = scene->Shown<DailyMission>()) missions->RecvInfo();
  MessageItemBoxUI::Items rewards;
  for (int nUID : rewarded) {
    const MissionDailyTBLData* mission = MissionDailyTBL::GetData(nUID);
    rewards.push_back({mission->nReward_Item, mission->nReward_Count});
    Log::LogSystem::OnSend_ItemGet_DailyMission_Log(nUID, "1", mission->nReward_Item, mission->nReward_Count);
  }
  MessageItemBoxUI::OpenDialog(rewards, MessageItemBoxUI::Players(), {.title = kMissionReward});
}

SCENE_ANSWER(MissionScene, A_DAILY_MISSION_EVENT_REWARD) {
  ItemUnit reward;
  if (Net::Result result = GProtocol::OnRecv_A_DAILY_MISSION_EVENT_REWARD(in, reward); !result.isOK())
    return RefuseAndReload(result);
  MainTopUI::RefreshMyMoney();
  if (auto missions = scene->Shown<DailyMission>()) missions->RecvInfo();
  MessageItemBoxUI::OpenDialog(MessageItemBoxUI::TYPE::Item, reward.itemID, reward.itemCount,
                               {.title = kMissionReward});
}
