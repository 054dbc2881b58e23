/*
 * Copies the names, strengths, scores and team records of both teams when it is constructed, and
 * writes them later as one CSV line. Names and values are built separately but run through the
 * same record lists, always away before home.
 */
#include "devtools/matchlog/VersusMatchLogData.h"

#include "cards/records/TeamRecord.h"
#include "match/core/DataManager.h"
#include "match/core/GameResult.h"
#include "match/core/TeamManager.h"
#include "modes/versus/VersusInfo.h"

VersusMatchLogData::Side::Side(const Match::TeamInfo& team, int score, const Ptr<TeamRecord>& lines)
    : name(team.teamName),
      pitcherOverall(team.GetLineupTotalOverall(true)),
      batterOverall(team.GetLineupTotalOverall(false)),
      score(score) {
  // Without team records both pointers stay null, and their columns show "-".
  if (!lines) return;
  batting = lines->GetTeamBatterRecord().Clone();
  pitching = lines->GetTeamPitcherRecord().Clone();
}

// The teams and the game result are dereferenced without a check, so the match must have set them
// before the log line is made.
VersusMatchLogData::VersusMatchLogData(const VersusInfo& vsInfo, const Match::DataManager& mMgr)
    : vsModeString(NameOf(vsInfo.modeType())),
      playTypeString(NameOf(vsInfo.playType())),
      away(*mMgr.teamMgr->awayTeam(), mMgr.gameResult->awayScore(), mMgr.gameResult->awayTeamRecord),
      home(*mMgr.teamMgr->homeTeam(), mMgr.gameResult->homeScore(), mMgr.gameResult->homeTeamRecord) {}

std::string VersusMatchLogData::GetFieldNameString() const {
  std::string line = "대전모드,경기모드,구단명(A),구단명(H),P.OVR(A),P.OVR(H),B.OVR(A),B.OVR(H),점수(A),점수(H)";
  for (PlayerRecord type : kBatting) Append(line, type, "(A)", "(H)");
  for (PlayerRecord type : kPitching) Append(line, type, "(A)", "(H)");
  return line;
}

std::string VersusMatchLogData::GetMatchDataString() const {
  // The first field goes in directly, because each Append puts a comma before its own.
  std::string line = vsModeString;
  for (const std::string& text : {playTypeString, away.name, home.name}) Append(line, text);
  // The figure is the outer loop, so the order is pitchers of A and H, batters of A and H, then
  // the scores, as in the column names.
  for (auto figure : {&Side::pitcherOverall, &Side::batterOverall, &Side::score}) {
    for (const Side* side : {&away, &home}) Append(line, std::to_string(side->*figure));
  }
  for (PlayerRecord type : kBatting) Append(line, type, away.batting.get(), home.batting.get());
  for (PlayerRecord type : kPitching) Append(line, type, away.pitching.get(), home.pitching.get());
  return line;
}
