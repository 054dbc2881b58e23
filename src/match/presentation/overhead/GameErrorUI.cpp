#include "match/presentation/overhead/GameErrorUI.h"

#include "match/actors/Player.h"
#include "match/core/GameManager.h"
#include "match/presentation/overhead/Overhead.h"

COMPONENT(GameErrorUI)

void GameErrorUI::Init() {
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnShowError, this, &GameErrorUI::OnShowError);
}

void GameErrorUI::OnEnter(StateType state) {
  using enum StateType;
  PlayScreen::OnEnter(state);
  if (IsBetween(state, StartWait, BatterAdmission) || IsBetween(state, PitchAndSteal, ThrowWait) || state == TurnEnd)
    eff_Exclamation.anchor = eff_Question.anchor = nullptr;
}

void GameErrorUI::OnShowError(Ref<Match::Player> player, Match::ErrorMark mark, bool isFielder) {
  if (!player) return;
  Mark& shown = mark == Match::ErrorMark::Question ? eff_Question : eff_Exclamation;
  shown.anchor = isFielder ? player->defenderBadRoot : player->pitchBadRoot;
}

void GameErrorUI::OnLateUpdate() {
  for (const Mark* mark : {&eff_Exclamation, &eff_Question})
    mark->sign->SetActive(Match::PlaceOver(*mark->sign, mark->anchor));
}
