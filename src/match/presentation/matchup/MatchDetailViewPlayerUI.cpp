/*
 * Fills in the compact view of one player with his team, stats, skill and stamina. It serves
 * pitcher and batter alike and reads the values anew on each call, so repeating `Apply` during an
 * at-bat brings the stamina up to date.
 */
#include "match/presentation/matchup/MatchDetailViewPlayerUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/matchup/MatchSkillInfo.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

COMPONENT(MatchDetailViewPlayerUI)

void MatchDetailViewPlayerUI::Describe(Fields& f) {
  FIELDS(unit_PlayerBaseUI, unit_PlayerStatUI, unit_TeamInfoUI, label_PlayerPos, label_RealOverall, label_Stamina,
         skillInfo, progressBar_Stamina);
}

void MatchDetailViewPlayerUI::Apply(const Match::Player& player, const Match::Team& team) {
  constexpr StringId kStamina{910136};
  bool isTutorial = Match::Instance::gameMgr->isTutorial();
  unit_PlayerBaseUI->Apply(player.playerBase);
  unit_TeamInfoUI->Apply(*team.teamInfo);
  Match::TeamDisplay::ShowStats(*unit_PlayerStatUI, player);
  // A tutorial shows the overall of the card; other matches show the one that the match's player
  // reports.
  UIUtil::SetLabel(label_RealOverall, std::to_string(isTutorial ? player.playerBase->overall() : player.realOverall()));
  UIUtil::SetLabel(label_PlayerPos, GetPositionNameENG(player.isPitcher() ? player.pitcherPos() : player.batterPos()));
  skillInfo->ApplySkill(player, {.bAlpha = true});
  // The bar covers what is used up, so it runs against the label: at a rate of 0.75 it is a
  // quarter full while the label says 75.
  UIUtil::SetProgressBar(progressBar_Stamina, 1 - player.StaminaRate());
  // The percentage is cut off, not rounded. A rate of 0.999 gives 99, so 100 does not appear
  // before the stamina is full.
  UIUtil::SetLabel(label_Stamina, GetStringFormat(kStamina, TruncToInt(player.StaminaRate() * 100)));
}
