#include "modes/versus/lobby/VersusModeWeeklyRankItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "team/roster/UserLineupMessages.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusModeWeeklyRankItemUI", VersusModeWeeklyRankItemUI)

using namespace Manage::Utility;

void VersusModeWeeklyRankItemUI::Describe(Fields& f) {
  FIELDS(label_Rank, label_UserName, label_RankPoint, label_PrevRank, label_Movement, sprite_RankBG, sprite_TeamSymbol,
         sprite_NationalFlag, sprite_Up, sprite_Down);
  METHOD(OnClickLineupView);
}

void VersusModeWeeklyRankItemUI::Apply(const Versus::UserRankInfo& user) {
  constexpr StringId kFormerRank{913061}, kNewEntry{913062};
  userRank = user;
  UIUtil::SetLabel(label_Rank, GetMoneyText(user.ranking));
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(user.ranking));
  UIUtil::SetLabel(label_UserName, AsTyped(user.userTeamName));
  UIUtil::SetLabel(label_RankPoint, Versus::GetPointText(user.rankPoint));
  Unit::TeamMarks::SetSymbol(sprite_TeamSymbol, GetTeamIDFromTeamNO(user.userTeamNo), UnitEnum::TeamSymbol::Symbol_64,
                             false);
  Unit::TeamMarks::SetNation(sprite_NationalFlag, user.userNational, true);

  bool wasRanked = user.prevRanking > 0;
  int climbed = wasRanked ? user.prevRanking - user.ranking : 0;
  UIUtil::SetLabel(label_PrevRank,
                   wasRanked ? GetStringFormat(kFormerRank, GetMoneyText(user.prevRanking)) : GetString(kNewEntry));
  UIUtil::SetActive(UIUtil::SetLabel(label_Movement, climbed == 0 ? "-" : GetMoneyText(climbed)), wasRanked);
  UIUtil::SetActive(sprite_Up, climbed > 0);
  UIUtil::SetActive(sprite_Down, climbed < 0);
}

void VersusModeWeeklyRankItemUI::OnClickLineupView() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_USER_LINEUP(userRank.userIndex, userRank.userDevision);
}
