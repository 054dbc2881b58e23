/*
 * Shows on each button of the lobby how much of its missions is done. `ApplyLobby` gives each
 * button the total for its type and then its click action, so a press before the server's answer
 * does nothing.
 */
#include "social/missions/lobby/MissionLobbyUI.h"

#include "app/sound/AppSound.h"
#include "cards/collection/CollectionTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "social/missions/achievements/AchievementManager.h"
#include "social/missions/daily/MissionDailyManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/MissionLobbyUI", MissionLobbyUI)
COMPONENT(MissionLobbyItemUI)

void MissionLobbyItemUI::Describe(Fields& f) {
  FIELDS(type, uiProgressInfo, label_ProgressRate);
  METHOD(OnClick);
}

void MissionLobbyItemUI::SetProgressInfo(int completed, int total) {
  // The division rounds down: 2 of 3 gives 66, and 100 appears only once all are done. A total of
  // 0 gives 0 instead of a division by zero.
  int percent = total > 0 ? std::min(completed * 100 / total, 100) : 0;
  UIUtil::SetLabel(label_ProgressRate, Format("{0}%", percent));
  UIUtil::SetProgressBar(uiProgressInfo, percent / 100.f);
}

void MissionLobbyItemUI::OnClick() {
  if (!onClickAction) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickAction(type);
}

void MissionLobbyUI::ApplyLobby(int daily, int achievement, int collection) {
  using enum MissionSubSceneType;
  for (const Ref<MissionLobbyItemUI>& item : uiMissionLobbyItemList) {
    if (item->type == Mission) item->SetProgressInfo(daily, Count(MissionDailyManager::Inst().m_missionDailyList));
    if (item->type == Achievement) item->SetProgressInfo(achievement, AchievementManager::Inst().TotalCount);
    if (item->type == Collection) item->SetProgressInfo(collection, Count(CollectionTBL::Rows()));
    // Set for a button of any type, even one that shows no progress.
    item->onClickAction = SceneChangeAction;
  }
}
