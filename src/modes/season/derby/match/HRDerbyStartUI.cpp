/*
 * Introduces the user's derby match with its stadium, its round number and both batters with their
 * teams. It appears in MatchInfo, the state that HRDerbyMatchProtocol enters when the server
 * accepts the start. As on the result screen, the user takes the away side and the AI player the
 * home side.
 */
#include "modes/season/derby/match/HRDerbyStartUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/CardUI.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/homerun/HRDerby.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(HRDerbyStartUI)

using namespace HRDerbyScreen;

void HRDerbyStartUI::Describe(Fields& f) {
  FIELDS(ui_AwayTeam, ui_HomeTeam, awayCard, homeCard, label_RoundNo, label_Stadium);
}

bool HRDerbyStartUI::IsShownIn(StateType state) const { return state == StateType::MatchInfo && gameMgr().isHomerun(); }

void HRDerbyStartUI::Apply() {
  constexpr StringId kRound{910105};
  UIUtil::SetLabel(label_Stadium, Manage::Utility::GetStadiumName(Match::Instance::dataMgr->setInfo.stadiumID));
  Ptr<Match::HRDerbyRound> round = derby().GetPlayerRound();
  // The stadium's name is already set here and does not depend on the round; without a valid round
  // the other fields are left untouched.
  if (!round || !round->isValid()) return;
  ShowTeam(*ui_AwayTeam, *round->GetUserPlayer());
  ShowTeam(*ui_HomeTeam, *round->GetAIPlayer());
  ShowCard(awayCard, *round->GetUserPlayer());
  ShowCard(homeCard, *round->GetAIPlayer());
  UIUtil::SetLabel(label_RoundNo, Manage::Utility::GetStringFormat(kRound, round->noRound));
}
