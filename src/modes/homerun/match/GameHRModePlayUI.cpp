#include "modes/homerun/match/GameHRModePlayUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"

TEMPLATE("GamePlay/HRModePlayUI", GameHRModePlayUI)

void GameHRModePlayUI::Init() {
  MakeSlots(MatchUI::Max);
  LoadUI(MatchUI::Start, "StartTimerUI");
  auto gameMenuUI = LoadUI<MatchGameMenuUI>(MatchUI::GameMenu, "GameMenuUI");
  LoadUI(MatchUI::Timer, "TimerUI");
  LoadUI(MatchUI::Record, "RecordUI");
  LoadUI(MatchUI::BuffItem, "BuffItemUI");
  LoadUI(MatchUI::HRHitResult, "HRHitResultUI");
  AddByFind<UIBase>(ToInt(MatchUI::SpecialBall), "SpecialBallUI");
  AddByFind<UIBase>(ToInt(MatchUI::BullsEye), "BullsEyeUI");
  LoadUI(MatchUI::Burning, "BurningUI");
  LoadUI(MatchUI::BatterAdmission, "BatterAdmissionUI");
  auto uiPause = LoadUI<MatchPausePopupUI>(MatchUI::Pause, "PausePopupUI");
  LoadUI(MatchUI::HitResult, "HitResultUI");
  auto uiOption = LoadUI<GameOptionUI>(MatchUI::Option, "OptionUI");
  LoadUI(MatchUI::Ending, "EndingUI");
  OfferPause(*gameMenuUI, *uiPause, *uiOption);
  SetActiveAll(false);
}

bool GameHRModePlayUI::IsShownIn(StateType state) const {
  return state <= StateType::GameExit && state != StateType::PlayerStatusView && gameMgr().isHomerunMode();
}
