#include "social/missions/achievements/Achievement.h"

#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "social/missions/MissionRefusals.h"
#include "social/missions/achievements/AchievementManager.h"
#include "social/missions/achievements/AchievementMessages.h"
#include "social/missions/achievements/AchievementUI.h"
#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "social/missions/tables/MissionAchievementTBL.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

namespace {

void SendReward(int uid, int clearlevel) { GProtocol::OnSend_R_ACHIEVEMENT_REWARD({{uid, uint8_t(clearlevel)}}); }

/// An achievement has five levels, each with a reward. Claims every level that the user has reached and not been
/// rewarded for.
void AllReward() {
  std::vector<GProtocol::AchievementLevel> levels;
  for (const auto& [uid, achievement] : AchievementManager::Inst().m_achieveList) {
    const auto& goals = achievement->missionAchieveData->nMission_Condition;
    for (int level = achievement->nClearLevel; HasIndex(goals, level) && achievement->nProgress >= goals[level];
         ++level)
      levels.push_back({uid, uint8_t(level)});
  }
  if (!levels.empty()) GProtocol::OnSend_R_ACHIEVEMENT_REWARD(levels);
}

int LevelOf(GProtocol::AchievementLevel rewarded) {
  return std::min<int>(rewarded.btLevel, MissionAchievementData::maxLevel - 1);
}

void ShowReward(GProtocol::AchievementLevel rewarded) {
  using namespace Manage::Utility;
  const MissionAchievementData* data = MissionAchievementTBL::Find(rewarded.nAchieveUID);
  int level = LevelOf(rewarded);
  std::string message = GetString(data->szMission_Small_Name) + "\n" +
                        GetStringFormat(data->szMission_Text, data->nMission_Condition[level]);
  MessageItemBoxExUI::OpenDialog(data->nReward_Item[level], data->nReward_Count[level],
                                 {.title = kMissionReward, .msg = message});
}

void ShowRewards(const std::vector<GProtocol::AchievementLevel>& rewarded) {
  if (rewarded.size() == 1) return ShowReward(rewarded.front());
  MessageItemBoxUI::Items rewards;
  for (GProtocol::AchievementLevel each : rewarded) {
    const MissionAchievementData* data = MissionAchievementTBL::Find(each.nAchieveUID);
    rewards.push_back({data->nReward_Item[LevelOf(each)], data->nReward_Count[LevelOf(each)]});
  }
  MessageItemBoxUI::OpenDialog(rewards, MessageItemBoxUI::Players(), {.title = kMissionReward});
}

}  // namespace

void Achievement::Enter() {
  constexpr StringId kMissions{951000}, kAchievements{952000};
  MissionSubScene::Enter();
  ui = sceneUI()->ActiveUI(sceneType).As<AchievementUI>();
  MainBottomUI::Active();
  MainTopUI::Active(true, kMissions, kAchievements);
  ui->Apply(&SendReward, &AllReward);
  GProtocol::OnSend_R_ACHIEVEMENT_INFO();
}

void Achievement::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void Achievement::Refresh() { ui->Refresh(); }

SCENE_ANSWER(MissionScene, A_ACHIEVEMENT_INFO) {
  GProtocol::OnRecv_A_ACHIEVEMENT_INFO(in);
  if (auto achievements = scene->Shown<Achievement>()) achievements->Refresh();
}

SCENE_ANSWER(MissionScene, A_ACHIEVEMENT_REWARD) {
  std::vector<GProtocol::AchievementLevel> rewarded;
  if (Net::Result result = GProtocol::OnRecv_A_ACHIEVEMENT_REWARD(in, rewarded); !result.isOK()) {
    Net::RefuseInBox(result, kMissionRefusals, kMissionReward);
    // The screen may still offer what another device has claimed.
    return void(GProtocol::OnSend_R_ACHIEVEMENT_INFO());
  }
  MainTopUI::RefreshMyMoney();
  if (auto achievements = scene->Shown<Achievement>()) achievements->Refresh();
  ShowRewards(rewarded);
}

// This message says that the user has reached a step of an achievement, which the device's games service should learn,
// too. While this scene is shown, the service is not told; it learns of the step together with the next one of the same
// achievement.
SCENE_ANSWER(MissionScene, E_GOOGLE_ACHIEVEMENT) {}
