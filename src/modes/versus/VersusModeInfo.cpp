/*
 * Supplies the captions of a versus match from values taken once, when the object is made: the
 * mode and both users' rank points. The texts and emblems are worked out from these copies, so a
 * later change of mode or points doesn't reach them.
 */
#include "modes/versus/VersusModeInfo.h"

#include "app/text/TextUtility.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/versus/VersusManager.h"

using namespace Manage::Utility;
using enum Versus::eModeType;

Ptr<VersusModeInfo> VersusModeInfo::MakeModeInfo(VersusManager& versusMgr) {
  // Needs `VersusManager::Initialize` to have run, since `matchDataMgr` is null before that.
  const Match::TeamManager& teams = *versusMgr.matchDataMgr->teamMgr;
  auto info = MakePtr<VersusModeInfo>();
  info->modeType = versusMgr.curModeType;
  info->awayValue = teams.awayTeam()->userInfo.nowRankingPoint;
  info->homeValue = teams.homeTeam()->userInfo.nowRankingPoint;
  return info;
}

std::string VersusModeInfo::GetModeString() const {
  constexpr StringId kFriendlyMatch{912201}, kRankedMatch{910075};
  // Action and Simulation share the caption for ranked matches.
  return GetString(modeType == Friendly ? kFriendlyMatch : kRankedMatch);
}

std::string VersusModeInfo::GetValueString(bool isAway) const {
  constexpr StringId kPoints{910090};
  return GetStringFormat(kPoints, isAway ? awayValue : homeValue);
}

auto VersusModeInfo::GetGradeEmblem(bool isAway) const -> std::optional<GradeEmblem> {
  // Friendly matches show no class, even if the users have rank points.
  if (modeType == Friendly) return {};
  const auto* grade = VersusUserGroupPointTBL::GetData(modeType, isAway ? awayValue : homeValue);
  // Points that belong to no class give no emblem.
  if (!grade) return {};
  return GradeEmblem{grade->classIcon, grade->classMark_S};
}
