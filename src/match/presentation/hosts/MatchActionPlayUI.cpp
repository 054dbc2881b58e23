/*
 * Loads the screens over a match on the field and connects its menu, pause popup and
 * substitutions. A substitution can start from the menu or from the popup, and both ask the game
 * interface for it. Closing the substitution screen withdraws the request and, in a local game,
 * leads back to the popup.
 */
#include "match/presentation/hosts/MatchActionPlayUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"
#include "match/presentation/substitution/MatchPlayerChangeUI.h"

TEMPLATE("GamePlay/ActionPlayUI", MatchActionPlayUI)

void MatchActionPlayUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  auto gameMenuUI = LoadUI<MatchGameMenuUI>(GameMenu, "GameMenuUI");
  LoadUI(ScoreBoard, "ScoreBoardUI");
  // Kept in a member, unlike the other screens wired below, because the handlers use it after
  // `Init` has returned.
  pausePopupUI = LoadUI<MatchPausePopupUI>(PausePopup, "PausePopupUI");
  LoadUI(HitResult, "HitResultUI");
  auto changePlayerUI = LoadUI<MatchPlayerChangeUI>(ChangePlayer, "PlayerChangeUI");
  LoadUI(PlayerInfo, "PlayerInfoUI");
  LoadUI(GetScore, "GetScoreUI");
  LoadUI(PitcherAdmission, "PitcherAdmissionUI");
  LoadUI(BatterAdmission, "BatterAdmissionUI");
  LoadUI(InningChange, "InningChangeUI");
  auto optionUI = LoadUI<GameOptionUI>(GameOption, "OptionUI");
  LoadUI(PlayerChangeView, "ChangeViewUI");
  LoadUI(Error, "ErrorUI");
  LoadUI(DetailView, "DetailViewUI");
  LoadUI(Message, "MessageUI");

  // The wiring dereferences these screens, so it has to follow their loading.
  OfferPause(*gameMenuUI, *pausePopupUI, *optionUI);
  gameMenuUI->onPlayerChange = {this, &MatchActionPlayUI::OnSendPlayerChange};
  pausePopupUI->onClickChange = {this, &MatchActionPlayUI::OnOpenPlayerChange};
  changePlayerUI->onClose = {this, &MatchActionPlayUI::OnClosePlayerChange};
}

bool MatchActionPlayUI::IsShownIn(StateType state) const {
  return state <= StateType::GameExit && (gameMgr().isManualGame() || gameMgr().isViewGame());
}

void MatchActionPlayUI::OnSendPlayerChange() { gameMgr().gameInterface.OnChangePlayer(); }

void MatchActionPlayUI::OnOpenPlayerChange() {
  // The popup gives way to the substitution; `OnClosePlayerChange` opens it again in a local game.
  pausePopupUI->Close();
  gameMgr().gameInterface.OnChangePlayer();
}

void MatchActionPlayUI::OnClosePlayerChange() {
  gameMgr().gameInterface.OnChangePlayerCancel();
  // In any other game, closing only cancels: the popup stays as it is and the match state is not
  // set from here.
  if (!gameMgr().isLocalGame()) return;
  pausePopupUI->Open();
  gameMgr().SetGameState(StateType::PitchAndSteal);
}
