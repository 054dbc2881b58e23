#include "match/presentation/substitution/MatchChangePlayerInfoBoxUI.h"

#include "cards/PlayerBase.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerInMatch.h"
#include "match/actors/Player.h"
#include "match/presentation/matchup/MatchSkillInfo.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/ChangeInfoBox", MatchChangePlayerInfoBoxUI)

void MatchChangePlayerInfoBoxUI::Describe(Fields& f) {
  FIELDS(unit_PlayerBase, unit_PositionRank, unit_PitchRank, progress_Stamina, skillInfo, go_NullGroup,
         go_NullPitcherGroup);
}

void MatchChangePlayerInfoBoxUI::Apply(const Ref<Match::Player>& player, bool isPitcher, bool isImpossibleChange) {
  UIUtil::SetActive(go_NullGroup, !player && !isImpossibleChange);
  UIUtil::SetActive(go_NullPitcherGroup, !player && isImpossibleChange);
  unit_PlayerBase->SetActive(static_cast<bool>(player));
  if (!player) return;
  const Ptr<PlayerBase>& card = player->playerBase;
  unit_PlayerBase->Apply(card);
  unit_PlayerBase->SetPlayerPosition(card->mainPosition(), card->IsAwakening(), true);
  unit_PlayerBase->SetPlayerOverall(player->realOverall(), card->IsAwakening(), card->isVaildStatTransfers);
  Unit::FillIf(unit_PositionRank, !isPitcher, card);
  Unit::FillIf(unit_PitchRank, isPitcher, Match::TeamDisplay::InMatch(*player));
  UIUtil::SetProgressBar(progress_Stamina, player->StaminaRate(), isPitcher);
  skillInfo->ApplySkill(*player, {});
}
