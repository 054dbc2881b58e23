#pragma once

#include "match/modules/homerun/HRDerbyRound.h"
#include "match/modules/homerun/HRModeInfo.h"

namespace Match {

class GameManager;

GAME_ENUM(HRDerbyStatus, int, Waiting, Playing, Ending)

/// The progress of a home run contest, in which two batters at a time meet and the winners go on to the next round. All
/// of it comes from the server, except for the user's current at-bat.
struct HRDerbyInfo {
  /// `round` is the number of rounds that the user has won.
  void Reset(HRDerbyStatus newStatus, int round, bool isDraw, int hrCount);

  int roundIndex() const { return roundNumber - 1; }
  /// The number of rounds that the user has won.
  int resultRound() const { return roundNumber - 1; }
  bool isWaiting() const { return status == HRDerbyStatus::Waiting; }
  bool isPlaying() const { return status == HRDerbyStatus::Playing; }
  bool isEnding() const { return status == HRDerbyStatus::Ending; }

  int noMaxRound = 0;
  HRDerbyStatus status = HRDerbyStatus::Waiting;
  int roundNumber = 1;
  /// True in a rematch after a draw.
  bool isDrawRound = false;
  /// The user's home runs before the current at-bat.
  int homerunCount = 0;
  // The seconds that are left in the current at-bat, and the batter's concentration: each swing lowers it, each pitch
  // that he lets pass raises it, and his contact depends on it.
  float playTime = 0;
  int concentrate = 0;
};

/// A home run contest: the season's derby, or the home run race, which has a single pairing.
class HRDerby {
 public:
  explicit HRDerby(int noMaxRound) : info{noMaxRound}, rounds{noMaxRound} {}

  int noMaxRound() const { return info.noMaxRound; }
  int roundNumber() const { return info.roundNumber; }
  bool isRoundEnd() const { return rounds.IsRoundEnd(roundNumber()); }
  /// The latest round that has a result to show.
  int GetRoundNumber() const;
  /// The pairing in which the user plays; null once they have lost.
  Ptr<HRDerbyRound> GetPlayerRound() const { return GetPlayerRound(roundNumber()); }
  Ptr<HRDerbyRound> GetPlayerRound(int noRound) const;
  std::vector<Ptr<HRDerbyRound>> GetOhterRounds() const { return rounds.GetRounds(roundNumber(), true); }
  /// Puts the user's opponent of that round into the home team's batting order.
  bool AdjustAIPlayer(GameManager& gameMgr, int noRound) const;

  HRDerbyInfo info;
  HRDerbyRounds rounds;
  HRDerbyPlayers players;
  HRModeInfo hrInfo;
};

}  // namespace Match
