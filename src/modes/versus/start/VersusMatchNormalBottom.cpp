/*
 * Shows the name, points, place and grade of both users. The teams come from the match data in
 * `VersusManager`, while `vsInfo` only supplies the mode and play type from which the mode for the
 * grade icons is derived.
 */
#include "modes/versus/start/VersusMatchNormalBottom.h"

#include "app/text/TextUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusMatchNormalBottom", VersusMatchNormalBottom)

void VersusMatchNormalBottom::Apply(const VersusInfo& vsInfo) {
  const Match::TeamManager& teams = *VersusManager::Inst().matchDataMgr->teamMgr;
  Versus::eModeType mode = Versus::Utility::ConvertModeType(vsInfo.modeType(), vsInfo.playType());
  if (auto away = teams.awayTeam()) uiAwayTeam.Apply(*away, mode);
  if (auto home = teams.homeTeam()) uiHomeTeam.Apply(*home, mode);
}

void VersusMatchNormalBottom::VersusMatchStartTeamInfo::Apply(const Match::TeamInfo& team,
                                                              Versus::eModeType mode) const {
  using Manage::Utility::GetMoneyText;
  const Match::UserInfo& user = team.userInfo;
  // The colour marks the user's own club, whichever side it plays on.
  UIUtil::SetLabel(label_ClubName, AsTyped(team.teamName),
                   team.isUserTeam() ? CustomColor::Color_12 : CustomColor::Color_07);
  UIUtil::SetLabel(label_RankPoint, GetMoneyText(user.nowRankingPoint));
  // Places count from 1, so 0 means no place and shows as a dash, while the grade below still gets
  // the number itself.
  UIUtil::SetLabel(label_NowRanking, user.nowRanking < 1 ? "-" : GetMoneyText(user.nowRanking));
  uiGrade.Apply(mode, user.nowRankingPoint, user.nowRanking);
}
