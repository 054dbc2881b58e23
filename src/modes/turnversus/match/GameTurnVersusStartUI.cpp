/*
 * Sums up the match for a user who comes back to bat. Apply shows both teams, the score and the
 * coming batters, then three texts: two about the half-inning just played, from LastHalf, and one
 * about the half-inning in the current score. The text methods are static and read the shared game
 * manager, so that manager must exist before they are called.
 */
#include "modes/turnversus/match/GameTurnVersusStartUI.h"

#include "app/text/TextUtility.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/score/MatchScoreRecordUI.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameTurnVersusStartUI)

using Match::InningType;

namespace {

constexpr StringId kYourTurn{910332}, kRunsScored{910086};

struct Half {
  std::string Title(const Text& rest) const {
    return Format("{0} · {1}", TurnVersus::Utility::GetHalfName(inning, type), rest.str());
  }

  int inning;
  InningType type;
};

const Match::GameScore& Score() { return *Match::Instance::gameMgr->gameInfo.gameScore; }

// Steps back one half. The flag counts as 1 or 0 in the subtraction: the top of the 5th gives the
// bottom of the 4th (5 - 1), and the bottom of the 5th gives the top of the 5th (5 - 0). The top
// of the 1st would give inning 0, so a half must already have been played.
Half LastHalf() {
  bool isTop = Score().inningType == InningType::Top;
  return {Score().inning - isTop, isTop ? InningType::Bottom : InningType::Top};
}

}  // namespace

void GameTurnVersusStartUI::Describe(Fields& f) {
  FIELDS(unit_Away, unit_Home, match_ScoreRec, inningInfos, nextBatters, label_Title, label_Score, label_Desc);
}

bool GameTurnVersusStartUI::IsShownIn(StateType state) const {
  return state == StateType::MatchInfo && Match::Instance::dataMgr->isContinuGame();
}

void GameTurnVersusStartUI::Apply() {
  const Match::Team& batting = *gameMgr().attackTeam;
  // The texts assume that the user bats next, so the screen hides itself when the other team is
  // batting.
  if (!batting.isMyTeam()) return SetActive(false);
  Match::TeamDisplay::ShowTeam(unit_Away, *gameMgr().awayTeam);
  Match::TeamDisplay::ShowTeam(unit_Home, *gameMgr().homeTeam);
  match_ScoreRec->Apply(Score());
  inningInfos.Apply(Score());
  // Begins with the batter who is due and wraps round the order: in an order of 9, slot 7 is
  // followed by 8 and then 0.
  for (int slot = batting.curBattingOrder; const NextBatter& next : nextBatters) {
    next.Apply(*batting.batters[slot++ % Match::kBattingOrderLength]);
  }
  UIUtil::SetLabel(label_Title, GetTitle());
  UIUtil::SetLabel(label_Score, GetScore());
  UIUtil::SetLabel(label_Desc, GetDesc());
}

std::string GameTurnVersusStartUI::GetTitle() {
  // The user's team is batting, so the defense is the opponent, who batted in the last half.
  return LastHalf().Title(AsTyped(gameMgr().defenseTeam->teamInfo->teamName));
}

std::string GameTurnVersusStartUI::GetScore() {
  return Format(Text(kRunsScored).str(), Score().GetInningScore(LastHalf().inning, LastHalf().type));
}

std::string GameTurnVersusStartUI::GetDesc() { return Half{Score().inning, Score().inningType}.Title(kYourTurn); }

void GameTurnVersusStartUI::InningInfo::Apply(const Match::GameScore& score) const {
  // Whatever is not Bottom lights the top marker, so exactly one of the two shows.
  bool isBottom = score.inningType == InningType::Bottom;
  UIUtil::SetLabel(label_Inning, std::to_string(score.inning));
  UIUtil::SetActive(sprite_TopInning, !isBottom);
  UIUtil::SetActive(sprite_BotInning, isBottom);
}
