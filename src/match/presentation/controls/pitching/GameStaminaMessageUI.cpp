/*
 * Tells the user before a pitch, in a game played by hand, that the pitcher is tiring.
 */
#include "match/presentation/controls/pitching/GameStaminaMessageUI.h"

#include "app/text/TextUtility.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameStaminaMessageUI)

bool GameStaminaMessageUI::IsShownIn(StateType state) const {
  return state == StateType::PitchAndSteal && gameMgr().isManualGame();
}

void GameStaminaMessageUI::Apply() {
  constexpr StringId kPitcherIsTired{910339};
  int threshold = 0;
  // The check is handed `threshold` to fill in, so it has to run before the text is built.
  SetActive(gameMgr().defenseTeam->pitcher()->IsShowPitcherStaminaWarning(threshold));
  UIUtil::SetLabel(label_Text, Manage::Utility::GetStringFormat(kPitcherIsTired, threshold));
}
