/*
 * Holds the figures of one versus log line by value, so that the text can be built after the
 * constructor has read the match.
 */
#pragma once

#include "devtools/matchlog/MatchLogUtil.h"
#include "devtools/matchlog/MatchLogger.h"

class TeamRecord;
struct VersusInfo;
namespace Match {
class DataManager;
class TeamInfo;
}  // namespace Match

/// A line of the match log for a finished versus match.
class VersusMatchLogData : public IMatchLogData, MatchLogUtil {
 public:
  VersusMatchLogData(const VersusInfo& vsInfo, const Match::DataManager& mMgr);

  // Each versus mode gets a file of its own.
  std::string GetFileNameString() const override { return "versus_" + vsModeString; }
  std::string GetFieldNameString() const override;
  std::string GetMatchDataString() const override;

 private:
  struct Side {
    Side(const Match::TeamInfo& team, int score, const Ptr<TeamRecord>& lines);

    std::string name;
    int pitcherOverall, batterOverall, score;
    // Null if the match result has no records for this team.
    Ptr<IRecord> batting, pitching;
  };

  std::string vsModeString, playTypeString;
  Side away, home;
};
