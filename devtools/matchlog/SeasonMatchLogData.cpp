/*
 * Takes a snapshot of the season's state in the constructor and writes it later as one CSV line. A
 * played game fills the two sides, the powers and the gold; the end of the season fills only the
 * rewards provided. The column names and the values are built by two separate methods, which must
 * list the same fields in the same order.
 */
#include "devtools/matchlog/SeasonMatchLogData.h"

#include "modes/season/SeasonManager.h"
#include "team/roster/RosterUtility.h"

using namespace Manage::Utility;

SeasonMatchLogData::SeasonMatchLogData(MatchMode mode, MatchResult matchResult)
    : matchType(mode),
      matchResult(matchResult),
      seasonLevel(SeasonManager::Inst().seasonLevel()),
      matchRound(SeasonManager::Inst().roundNumber()) {
  const SeasonManager& season = SeasonManager::Inst();
  // Only SeasonOver lies above Draw. It has no game to look up, so both sides keep score 0 and no
  // records.
  if (matchResult > Draw) {
    provided = season.rewardInfo.providedRewardInfo;
  } else if (Ptr<Season::MatchPlay> game = season.GetUserMatchPlay()) {
    // Reward and result are checked separately, since the game may have one without the other.
    if (game->IsExitsReward()) gold = *game->matchReward;
    if (game->IsExitsResult()) SetGameResult(*game, season.IsUserTeam(game->awayTeamID()));
  }
}

void SeasonMatchLogData::SetGameResult(const Season::MatchPlay& game, bool isUserAwayTeam) {
  auto sideOf = [](int score, const Ptr<TeamRecord>& lines) {
    // Without team records only the score is kept, and the record columns show "-".
    return lines ? Side{score, lines->GetTeamBatterRecord().Clone(), lines->GetTeamPitcherRecord().Clone()}
                 : Side{score};
  };
  my = sideOf(game.matchResult.homeScore(), game.matchResult.homeTeamRecord);
  ai = sideOf(game.matchResult.awayScore(), game.matchResult.awayTeamRecord);
  // The sides were filled as home and away; after the swap `my` is the user's team in either case.
  // The powers below stay by home and away, as their columns are named.
  if (isUserAwayTeam) std::swap(my, ai);
  homeBatterPower = GetBatterPower(game.homeTeam.get());
  homePitcherPower = GetPitcherPower(game.homeTeam.get());
  awayBatterPower = GetBatterPower(game.awayTeam.get());
  awayPitcherPower = GetPitcherPower(game.awayTeam.get());
}

std::string SeasonMatchLogData::seasonLevelString() const {
  constexpr std::array<std::string_view, 8> kLevels{"스프링 캠프", "비기너",      "아마추어", "프로",
                                                    "올스타",      "월드 클래스", "스페셜",   "마스터"};
  // Levels count from 1, so level 4 reads index 3, "프로".
  return std::string(AtOrEmpty(kLevels, seasonLevel - 1));
}

int SeasonMatchLogData::seriesTotal() const {
  // The series MVP reward counts twice: a season rank reward of 300 and a series MVP reward of 100
  // give 500.
  return provided.seasonMVP + provided.seasonRank + provided.goldenGlove + provided.playerRecord + provided.seriesRank +
         2 * provided.seriesMVP;
}

std::string SeasonMatchLogData::GetFieldNameString() const {
  std::string line = "경기모드,난이도,라운드,경기 결과,점수(MY),점수(AI)";
  for (PlayerRecord type : kBatting) Append(line, type, "(MY)", "(AI)");
  for (PlayerRecord type : kPitching) Append(line, type, "(MY)", "(AI)");
  return line +
         ",승/패 보상,경기 내용 보상,추가 보상,미션 보상,MVP 보상,matchTotal,seriesTotal,총 획득 골드"
         ",Away 타자 전력,Away 투수 전력,Away 구단 전력,Home 타자 전력,Home 투수 전력,Home 구단 전력";
}

std::string SeasonMatchLogData::GetMatchDataString() const {
  // The order follows MatchResult. SeasonOver is 3, past the end of this array, so AtOrEmpty
  // leaves that field blank.
  constexpr std::array<std::string_view, 3> kResults{"Lose", "Win", "Draw"};
  std::string line = Format("{0},{1},{2},{3},{4},{5}", matchType, seasonLevelString(), matchRound,
                            AtOrEmpty(kResults, matchResult), my.score, ai.score);
  for (PlayerRecord type : kBatting) Append(line, type, my.batting.get(), ai.batting.get());
  for (PlayerRecord type : kPitching) Append(line, type, my.pitching.get(), ai.pitching.get());
  // These fourteen values follow the order of the names at the end of GetFieldNameString: five
  // rewards, three totals, then the powers of away and home, each with its sum.
  for (int value :
       {gold.matchPoint, gold.activePoint, gold.additionPoint, gold.missionPoint, gold.mvpPoint, matchTotal(),
        seriesTotal(), matchTotal() + seriesTotal(), awayBatterPower, awayPitcherPower,
        awayBatterPower + awayPitcherPower, homeBatterPower, homePitcherPower, homeBatterPower + homePitcherPower})
    Append(line, std::to_string(value));
  return line;
}
