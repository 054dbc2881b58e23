/*
 * Sets pitcher and batter against each other, marks the one whose skill weakens the other, and
 * adds the user-created player who helps the user's side. The text starts as a request to touch; a
 * game message turns it into a notice about waiting, until the next `Apply` sets it back.
 */
#include "match/presentation/matchup/GamePlayerInfoUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/core/skills/SkillCasting.h"
#include "match/presentation/matchup/GameApplySkillPlayerInfo.h"
#include "match/presentation/matchup/GamePlayerInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GamePlayerInfoUI)

namespace {

// True if at least one of the caster's debuff skills applies to the opponent. The condition is
// tested on the opponent, because he is the one whom the debuff acts on.
bool Weakens(const Ref<Match::Player>& caster, const Match::Player& opponent) {
  using Match::SkillCasting;
  return std::ranges::any_of(SkillCasting::SetDebuffSkill(caster), [&](const Match::PlayerSkillInfo& debuff) {
    return SkillCasting::IsSatisfySituation(*debuff.skillInfo->skillData, opponent);
  });
}

}  // namespace

void GamePlayerInfoUI::Describe(Fields& f) { FIELDS(pitcher, batter, otherSkillPlayer, label_Desc); }

void GamePlayerInfoUI::Init() {
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnGameMessage, this, &GamePlayerInfoUI::SetSkipText);
}

void GamePlayerInfoUI::Apply() {
  constexpr StringId kTouchToStepIn{910325};
  const Match::Team &fielding = *gameMgr().defenseTeam, &batting = *gameMgr().attackTeam;
  pitcher->Apply(fielding, *fielding.pitcher(), Weakens(fielding.pitcher(), *batting.curBatter()));
  batter->Apply(batting, *batting.curBatter(), Weakens(batting.curBatter(), *fielding.pitcher()));
  // Looks for help for the pitcher if the user's team is in the field, otherwise for the batter.
  otherSkillPlayer->Apply(fielding.isMyTeam());
  UIUtil::SetLabel(label_Desc, kTouchToStepIn, CustomColor::Color_07)->gradient = true;
}

void GamePlayerInfoUI::SetSkipText() {
  constexpr StringId kWaitForOpponent{910315};
  // The event is not tied to a state, so a message that arrives when this panel is not due is
  // ignored.
  if (IsShownIn(gameMgr().GetGameState()))
    UIUtil::SetLabel(label_Desc, kWaitForOpponent, CustomColor::Color_13)->gradient = false;
}
