/*
 * Shows a card for each runner on base and turns a click on it into an order. The cards are filled
 * anew before each pitch in a game played by hand. What a click means depends on the user's side:
 * at bat it concerns a steal, in the field a pick-off throw.
 */
#include "match/presentation/controls/running/MatchBaseControlUI.h"

#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerStatUI.h"
#include "engine/ui/Toggle.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"

COMPONENT(MatchBasePlayerItem)
COMPONENT(MatchBaseControlUI)

void MatchBasePlayerItem::Describe(Fields& f) {
  FIELDS(unit_PlayerBase, unit_PlayerStat, toggle_Object);
  METHOD(OnClickItem);
}

void MatchBasePlayerItem::Apply(const Ref<Match::Player>& player) {
  // An empty base hides its card, and the return below keeps the rest from reading a missing
  // player.
  SetActive(static_cast<bool>(player));
  if (!player) return;
  const Ptr<PlayerBase>& card = player->playerBase;
  unit_PlayerBase->SetPlayerName(card, UnitEnum::NameType::Name_Only);
  unit_PlayerBase->SetPlayerYear(card, UnitEnum::Size::Large, false, UnitEnum::NameType::Name_Only);
  unit_PlayerBase->SetPlayerPicture(UnitEnum::Size::Small, card);
  Match::TeamDisplay::ShowStats(*unit_PlayerStat, *player);
  // Takes back the mark of an earlier steal, so each card starts unselected.
  toggle_Object->Set(false);
}

bool MatchBaseControlUI::IsShownIn(StateType state) const {
  return state == StateType::PitchAndSteal && gameMgr().isManualGame();
}

void MatchBaseControlUI::Apply() {
  for (int base = 0; base < Count(item_basePlayers); ++base) {
    item_basePlayers[base]->Apply(gameMgr().playerMgr.GetPlayer(At(Match::kRunnerRoles, base)));
    // Captures `base` by value, because the loop variable is gone by the time of a click.
    item_basePlayers[base]->onClickItem = [this, base] { OnClickBase(Match::BaseType(base)); };
  }
}

void MatchBaseControlUI::OnClickBase(Match::BaseType base) {
  // If the user controls neither team, a click does nothing.
  if (gameMgr().attackTeam->isControl()) return OnStealBase(base);
  if (gameMgr().defenseTeam->isControl()) OnHoldBase(base);
}

void MatchBaseControlUI::OnStealBase(Match::BaseType base) {
  // Sends the toggle's value along, so the same card can order a steal or call it off.
  gameMgr().gameInterface.OnSteal(At(Match::kRunnerRoles, base), At(item_basePlayers, base)->toggle_Object->value());
}

void MatchBaseControlUI::OnHoldBase(Match::BaseType base) {
  // A live match against another user allows only a few pick-off throws.
  if (!gameMgr().isNetworkGame() || gameMgr().gameInfo.CheckAvailableHold()) gameMgr().gameInterface.OnHold(base);
}
