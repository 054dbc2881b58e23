/*
 * Shows the end of the user's derby match in up to two steps. HRDerbyResultUI begins with the
 * match result; a click turns to the bracket if the user has won and rounds remain, and otherwise
 * closes the screen and sets the game to Wait. The parts read the derby afresh when they are
 * applied. One signed number, the lead, decides the icon, the labels and the colours of the match
 * result.
 */
#include "modes/season/derby/match/HRDerbyResultUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "match/core/GameManager.h"
#include "match/modules/homerun/HRDerby.h"
#include "modes/season/derby/screens/HRDerbyRoundUIs.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(HRDerbyMatchResultUI)
COMPONENT(HRDerbyScheduleUI)
COMPONENT(HRDerbyResultUI)

using namespace HRDerbyScreen;
using Manage::Utility::GetStringFormat;

// May be null, so both callers test it, and its isValid, before they reach for the players.
static Ptr<Match::HRDerbyRound> PlayedRound() { return derby().GetPlayerRound(derby().GetRoundNumber()); }

void HRDerbyMatchResultUI::TeamScore::Describe(Fields& f) { FIELDS(unit_TeamInfo, card, label_Result, label_Score); }

void HRDerbyMatchResultUI::TeamScore::Apply(const Match::HRDerbyPlayerEx& side, int lead) const {
  constexpr StringId kWin{910012}, kLoss{910013};
  using namespace CustomColor;
  constexpr float kLosersWash = 0.4f, kLosersScore = 0.6f;
  ShowTeam(*unit_TeamInfo, side);
  ShowCard(card, side);
  unit_TeamInfo->SetTeamNameColor(lead < 0 ? Color_04 : Color_07);
  UIUtil::SetLabel(label_Score, std::to_string(side.totalCount), Color_07);
  UIUtil::SetAlpha(label_Score, lead < 0 ? kLosersScore : 1);
  // In a draw the label is hidden, so the loss text that the next line then sets is not seen.
  UIUtil::SetActive(label_Result, lead != 0);
  UIUtil::SetLabel(label_Result, lead > 0 ? kWin : kLoss);
  // The loser's colours replace those that ShowTeam has set above, so they have to come after it.
  if (lead >= 0) return;
  Color dark = Color_02;
  unit_TeamInfo->SetTeamColor(dark);
  // The alpha changes between the two calls: the main colour is passed with its own, the sub
  // colour with 0.4.
  dark.a = kLosersWash;
  unit_TeamInfo->SetTeamSubColor(dark);
}

void HRDerbyMatchResultUI::Describe(Fields& f) {
  FIELDS(awayTeam, homeTeam, label_RoundNo, sprite_Win, sprite_Lose, sprite_Draw);
}

void HRDerbyMatchResultUI::Apply() {
  constexpr StringId kRound{910105};
  Ptr<Match::HRDerbyRound> round = PlayedRound();
  if (!round || !round->isValid()) return;
  // With 5 home runs against 3 the lead is 2, so the user's side gets 2 and the opponent's -2, and
  // only the latter is dimmed. In a draw both get 0 and neither is. The user is shown as the away
  // team whatever his side in the round.
  int lead = round->GetUserPlayer()->totalCount - round->GetAIPlayer()->totalCount;
  awayTeam.Apply(*round->GetUserPlayer(), lead);
  homeTeam.Apply(*round->GetAIPlayer(), -lead);
  SetResultIcon(lead);
  UIUtil::SetLabel(label_RoundNo, GetStringFormat(kRound, round->noRound));
}

void HRDerbyMatchResultUI::SetResultIcon(int lead) {
  UIUtil::SetActive(sprite_Win, lead > 0);
  UIUtil::SetActive(sprite_Lose, lead < 0);
  UIUtil::SetActive(sprite_Draw, lead == 0);
}

void HRDerbyScheduleUI::Describe(Fields& f) { FIELDS(label_RoundNo, label_NextRoundNo, uiRoundUIs); }

void HRDerbyScheduleUI::Apply() {
  constexpr StringId kRoundWon{910110}, kNextRound{910111};
  UIUtil::SetLabel(label_RoundNo, GetStringFormat(kRoundWon, derby().GetRoundNumber()));
  // Adding 1 names a round that exists, since OnClickEvent opens the bracket only before the last
  // round.
  UIUtil::SetLabel(label_NextRoundNo, GetStringFormat(kNextRound, derby().GetRoundNumber() + 1));
  uiRoundUIs->ApplyRounds(derby().rounds);
}

void HRDerbyResultUI::Describe(Fields& f) {
  FIELDS(uiHRDerbyMatchResult, uiHRDerbySchedule);
  METHOD(OnClickEvent);
}

// Shows one part, hides the other, and fills only the one shown. The bracket is thus not filled
// until the user gets to it.
void HRDerbyResultUI::ChangeState(UIState next) {
  state = next;
  uiHRDerbyMatchResult->SetActive(state == UIState::MatchResult);
  uiHRDerbySchedule->SetActive(state == UIState::Schedule);
  state == UIState::MatchResult ? uiHRDerbyMatchResult->Apply() : uiHRDerbySchedule->Apply();
}

void HRDerbyResultUI::OnClickEvent() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Ptr<Match::HRDerbyRound> round = PlayedRound();
  // If the last round is 3, a win in round 2 leads to the bracket, while a win in round 3 closes
  // the screen, as does a result of 0 or less in either.
  bool goesOn =
      round && round->isValid() && round->GetUserPlayer()->result > 0 && round->noRound < derby().noMaxRound();
  if (state == UIState::MatchResult && goesOn) return ChangeState(UIState::Schedule);
  SetActive(false);
  gameMgr().SetGameState(StateType::Wait);
}
