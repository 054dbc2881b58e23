/*
 * Shows a pitcher's player info and card, a stamina bar and a pitch count, all taken afresh from
 * the player at each `Apply`.
 */
#include "match/presentation/simulation/MatchPitcherSituationItem.h"

#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/ui/ProgressBar.h"
#include "match/actors/Player.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/SimulPitcher", MatchPitcherSituationItem)

void MatchPitcherSituationItem::Describe(Fields& f) {
  FIELDS(unit_PlayerBase, progress_Stamina, label_BallCount, smallCard);
}

void MatchPitcherSituationItem::Apply(const Match::Player& player) {
  Match::TeamDisplay::ShowPlayer(*unit_PlayerBase, player, false);
  Match::TeamDisplay::ShowCard(smallCard, player);
  UIUtil::SetProgressBar(progress_Stamina, player.StaminaRate());
  // The count comes from the `playerBase`, while the stamina above comes from the match player
  // himself.
  UIUtil::SetLabel(label_BallCount, std::to_string(player.playerBase->pitchCount));
}
