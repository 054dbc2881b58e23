/*
 * Connects `AutoPlayer` with the scene and the UI. `Active` has to come first, since `AutoPlaying`
 * refuses to start without a tool in `gcAuto`. `AutoPlaying` settles the configuration and passes
 * the tool to the player as its control; from then on `OnUpdate` drives the player, whose reports
 * come back to the tool and go to the bar or into a message.
 */
#include "modes/season/play/SeasonAutoTool.h"

#include "app/tables/constants/SystemDefineTBL.h"
#include "engine/scene/Object.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/play/SeasonAutoPlayUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

Ref<SeasonAutoTool> SeasonAutoTool::Active(Object& go) {
  gcAuto = go.GetInChildren<SeasonAutoTool>();
  if (!gcAuto) gcAuto = Object::Create("[[_SEASON_AUTO_TOOL_]]", go)->Add<SeasonAutoTool>();
  return gcAuto;
}

bool SeasonAutoTool::AutoPlaying(int maxCount) {
  SeasonManager& season = SeasonManager::Inst();
  if (!gcAuto || !season.isValid()) return false;
  Season::Auto::Config& config = gcAuto->autoConfig;
  if (isTest()) {
    // If this many derbies or all-star games count as played, no further one is due.
    constexpr int kOutOfReach = 99;
    if (!config.isPlayAllStar) season.SetAllStar(kOutOfReach);
    if (!config.isPlayHRDerby) season.SetHRDerby(kOutOfReach);
  } else {
    // The whole struct is replaced, so fields not named here return to their defaults; a derby or
    // an all-star game that is due thus stops the run. With the current stage as the limit, play
    // also stops once a later stage is reached.
    config = {.seriesType = season.seriesType(),
              .maxPlayCount = maxCount,
              .playType = season.settings.playType(),
              .playQuick = season.settings.playQuick(),
              .playRoster = season.settings.playRoster(),
              .timeScale = 1,
              .resultViewTime = SystemDefine::SeasonAutoResultDelay,
              .isNextRound = false};
  }
  Season::AutoPlayer::Inst().Play(config, gcAuto.get());
  return true;
}

void SeasonAutoTool::OnUpdate() {
  Season::AutoPlayer& player = Season::AutoPlayer::Inst();
  // The check comes before `Update`, so with a message box open the player takes no further step
  // in this frame.
  if (player.isPlaying() && MessageBoxUI::main && MessageBoxUI::main->isActive()) player.Stop();
  player.Update();
}

void SeasonAutoTool::OnActiveUI(int playCount, int maxCount, Callback<> onBreak) {
  SeasonAutoPlayUI::Active(playCount, maxCount, std::move(onBreak));
}

void SeasonAutoTool::OnRefreshUI(int playCount, int maxCount) { SeasonAutoPlayUI::Refresh(playCount, maxCount); }

void SeasonAutoTool::OnBreakUI() { SeasonAutoPlayUI::Break(); }

void SeasonAutoTool::OnLOG(Season::Auto::Step, const Text& logInfo) { MessageUI::Active(logInfo, {.activeTime = 2}); }
