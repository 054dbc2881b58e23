#pragma once

#include "league/MatchTypes.h"
#include "match/modules/results/MyPlayerPlayPointManager.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/records/VersusDescInfo.h"

class UserVsRankInfo;
namespace Match {
class DataManager;
}

/// An invitation to a friendly match that the user has received.
struct VersusInvitation {
  bool isActive() const { return exerciseID != 0; }
  void Active(uint32_t eID, std::string uName, int teamno) {
    if (eID != 0 && !uName.empty()) *this = {eID, std::move(uName), teamno};
  }
  void Break() { *this = {}; }

  uint32_t exerciseID = 0;
  std::string userName;
  int TeamNo = -1;
};

/// Where the user stands in the matches against other users.
class VersusManager : public Singleton<VersusManager> {
 public:
  using Modes = std::array<VersusInfo, ToInt(Versus::eModeType::Max)>;

  void Initialize();
  void Destroy();
  /// Reads which roster each mode plays with; call it once the rosters have arrived.
  void RegLoad();

  void OnStatus(Versus::eStatus next);
  void SetModeType(Versus::eModeType type);

  // Null if there is no such mode.
  VersusInfo* GetVersusInfo(Versus::eModeType type);
  VersusInfo* vsCurrent() { return GetVersusInfo(curModeType); }
  const TeamRecord* GetVersusRecord(Match::PlayType playType);
  /// The user's standing in the ranked modes, without their name and index.
  Ptr<UserVsRankInfo> GetMyVsRankInfo();
  VersusInfo& vsAction() { return At(vsModeInfo, Versus::eModeType::Action); }
  VersusInfo& vsSimulation() { return At(vsModeInfo, Versus::eModeType::Simulation); }
  VersusInfo& vsFriendly() { return At(vsModeInfo, Versus::eModeType::Friendly); }
  int seasonNo() const { return vsDescInfo.seasonNo; }

  /// `seasonExpire` and `refillTime` are in seconds from now.
  void SetVersusDescInfo(uint8_t dayCount, int seasonNo, int seasonExpire, int ticketCnt, int refillTime);
  void ResetPlayerRecords();

  void SetMatchInfo(uint32_t uMatchID, std::string ip, uint16_t port);
  void SetMatchStatus(Match::MatchStatus next) { matchStatus = next; }
  /// True until the match has passed its start screen.
  bool isBeforeMatch() const { return matchStatus <= Match::MatchStatus::Buff; }
  void UpdateUserStatus(int userKey, Match::MatchPlayerStatus userStatus);

  Versus::eStatus status = Versus::eStatus::None;
  /// The mode of the current lobby or match.
  Versus::eModeType curModeType = Versus::eModeType::Max;
  VersusDescInfo vsDescInfo;
  Modes vsModeInfo = NewModes();
  VersusInvitation vsInvitation;

  // The match against another user: its id, the address of its server, and how far it has come.
  uint32_t matchID = 0;
  std::string matchNetIP;
  uint16_t matchNetPort = 0;
  Match::MatchStatus matchStatus = Match::MatchStatus::Max;
  Ptr<Match::DataManager> matchDataMgr;
  Match::MyPlayerPlayPointManager myPlayerPlayPointMgr;

  /// The ranking that was last asked for. The answer doesn't say whether the ranking is by points or by classes.
  Versus::eRankType tempRankTypeIdx = Versus::eRankType::RankPoint;
  /// The user's score in their record mission, such as a number of hits, before the last match; the result page counts
  /// up from it.
  int tempVsRecordScore = 0;
  int versusLevel = 0;

 private:
  static Modes NewModes();
};
