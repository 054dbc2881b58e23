#include "social/club/progress/ClubMission.h"

#include "economy/items/boxes/MessageItemBoxUI.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubRefusals.h"
#include "social/club/progress/ClubMissionMessages.h"
#include "social/club/progress/ClubMissionUI.h"
#include "social/missions/MissionRefusals.h"
#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

namespace {
constexpr std::string_view kClubMissionRefresh = "ClubMission";
}

void ClubMission::Enter() {
  constexpr StringId kMissions{951000}, kClubMissions{955000};
  MissionSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, kMissions, kClubMissions);
  ui = sceneUI()->ActiveUI(sceneType).As<ClubMissionUI>();
  ui->onDailyReward = {this, [](std::vector<int> uIDs) { GProtocol::OnSend_R_CLUB_MISSION_REWARD(uIDs); }};
  ui->onWeeklyReward = {this, [](std::vector<int> uIDs) { GProtocol::OnSend_R_CLUB_WEEKLY_MISSION_REWARD(uIDs); }};
  ui->onMove = {this, [](int target, int subScene) { AppMove::Action(target, subScene); }};
  for (RefreshType type : {RefreshType::Shop_Close, RefreshType::Attendance})
    RefreshUI::Register(kClubMissionRefresh, type, [] { GProtocol::OnSend_R_CLUB_MISSION_INFO(); });
  GProtocol::OnSend_R_CLUB_MISSION_INFO();
}

void ClubMission::Exit() {
  RefreshUI::Remove(kClubMissionRefresh);
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

void ClubMission::RecvInfo() { ui->Apply(); }

namespace {

/// Tells the user why the server refused; without a club, leads them back to the first page of the mission scene.
void Refuse(const Ref<MissionScene>& scene, Net::Result result) {
  using enum GProtocol::ClubMissionRefusal;
  constexpr StringId kNotToBeHad{953004};
  Club::Refuse(result, {{InNoClub, Club::kNotInAnyClub}, {NotToBeHad, kNotToBeHad}});
  if (result == InNoClub && scene->Shown<ClubMission>()) scene->StateChange(MissionSubScene::Type::Lobby);
}

void TellReward(const Ref<MissionScene>& scene, Net::Result result, const std::vector<ItemUnit>& rewards) {
  if (!result.isOK()) return Refuse(scene, result);
  MainTopUI::RefreshMyMoney();
  GProtocol::OnSend_R_CLUB_MISSION_INFO();
  MessageItemBoxUI::Items items;
  for (const ItemUnit& reward : rewards) items.push_back({reward.itemID, reward.itemCount});
  MessageItemBoxUI::OpenDialog(items, MessageItemBoxUI::Players(), {.title = kMissionReward});
}

}  // namespace

SCENE_ANSWER(MissionScene, A_CLUB_MISSION_INFO) {
  Net::Result result = GProtocol::OnRecv_A_CLUB_MISSION_INFO(in);
  if (!result.isOK()) return Refuse(scene, result);
  if (auto missions = scene->Shown<ClubMission>()) missions->RecvInfo();
}

SCENE_ANSWER(MissionScene, A_CLUB_MISSION_REWARD) {
  std::vector<ItemUnit> rewards;
  Net::Result result = GProtocol::OnResv_A_CLUB_MISSION_REWARD(in, rewards);
  TellReward(scene, result, rewards);
}

SCENE_ANSWER(MissionScene, A_CLUB_WEEKLY_MISSION_REWARD) {
  std::vector<ItemUnit> rewards;
  Net::Result result = GProtocol::OnResv_A_CLUB_WEEKLY_MISSION_REWARD(in, rewards);
  TellReward(scene, result, rewards);
}
