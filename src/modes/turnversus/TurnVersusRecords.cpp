/*
 * Fills in what follows from data already received: whose turn a match waits for, the details of a
 * match in play, and what a turn has earned.
 */
#include "modes/turnversus/TurnVersusRecords.h"

#include "cards/tables/SkillListTBL.h"
#include "economy/MoneyUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/turnversus/TurnVersusUtility.h"

namespace TurnVersus {

using Match::InningType;

void MatchInfo::Adjust() {
  isMyHome = Utility::IsMyHome(awayUserIDx, homeUserIDx);
  // Needs `isMyHome` from the line above: the home side bats in the bottom half, the away side in
  // the top.
  isMyTurn = Utility::IsMyTurn(inningType, isMyHome);
}

// Stores the opposite half, so `isPushed` holds until `inningType` itself flips.
void MatchInfo::MarkPushed() { pushInningType = inningType == InningType::Top ? InningType::Bottom : InningType::Top; }

MatchInfoEx MatchInfoEx::Of(const Match::DataManager& match, bool isMatchEnd) {
  return {uint32_t(match.gameNo()), isMatchEnd, match.teamMgr->awayTeam(), match.teamMgr->homeTeam(),
          *match.gameResult};
}

void MatchReward::SetReward(int gold) {
  if (gold > 0) rewardItem = {Manage::App::Utility::GetDefaultGoldItemID(), gold};
}

void MatchReward::SetMyPlayerBuff(int skillID) {
  using enum SkillTermsType;
  const auto* skill = SkillListTBL::GetData(skillID);
  if (!skill) return;
  // `|=` keeps a flag that an earlier skill has set.
  buffMyPPoint |= skill->termsType == eSituation_TrainingPoint;
  buffMyPReward |= skill->termsType >= eSituation_SeasonReward && skill->termsType <= eSituation_TurnBattleReward;
}

}  // namespace TurnVersus
