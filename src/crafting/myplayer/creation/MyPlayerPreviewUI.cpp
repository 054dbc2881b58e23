/*
 * Fills the preview of a player from his card: position, overall value, stats and grades. Apply
 * reads everything anew on each call and keeps nothing.
 */
#include "crafting/myplayer/creation/MyPlayerPreviewUI.h"

#include "cards/resources/CardUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/PlayerPitchRankUI.h"
#include "cards/widgets/PlayerPositionRankUI.h"
#include "cards/widgets/PlayerStatUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerPreviewUI", MyPlayerPreviewUI)

void MyPlayerPreviewUI::Describe(Fields& f) {
  FIELDS(label_Position, label_Overall, uiPlayerStat, unit_BatterPositionRank, unit_PitchRank);
}

void MyPlayerPreviewUI::Apply(const Ptr<PlayerBase>& player) {
  bool isPitcher = player->isPitcher();
  UIUtil::SetLabel(label_Position, Manage::Utility::GetPositionName(player->mainPosition()));
  UIUtil::SetLabel(label_Overall, Card::Utility::GetOverallText(player.get()));
  // Pitchers and batters list different stats, and the same preview can be given either, so the
  // list is chosen each time.
  uiPlayerStat->SetTypes(Unit::ListedStats(isPitcher));
  uiPlayerStat->Apply(player);
  unit_PitchRank->SetActive(isPitcher);
  unit_BatterPositionRank->SetActive(!isPitcher);
  // Only the visible grades are filled; the hidden ones keep what they last showed.
  if (isPitcher) {
    unit_PitchRank->Apply(player);
  } else {
    unit_BatterPositionRank->Apply(player);
  }
}
