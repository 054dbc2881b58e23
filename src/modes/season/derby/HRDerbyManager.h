#pragma once

#include "match/modules/homerun/HRDerby.h"

struct SeasonInfo;
namespace Match {
class DataManager;
}

namespace Season {

class HomerunRankers;

/// The running home run derby. Batters meet in pairs, each has a turn, and whoever hits more home runs goes on to the
/// next round. Builds the bracket of these pairings. The user's own pairing is set up as a match, and the others are
/// simulated.
class HRDerbyManager {
 public:
  static constexpr int kRounds = 3;

  struct Simulated {
    int count = 0;
    float distance = 0;
  };
  /// Simulates a batter's turn at that level of the season.
  static Simulated GetSimulResult(int difficult, const Match::HRDerbyPlayer& player, bool rematch);
  /// Simulates both turns of a pairing, but leaves the bracket as it is. In a tie the home batter gets one more home
  /// run. False if a side is missing.
  static bool Simulate(int difficult, Match::HRDerbyRound& round);

  /// Builds the bracket; false if the table has no pairings.
  bool ApplyRounds();
  void ApplyRankers(const HomerunRankers& rankers, int userTeamID);
  /// Enters a batter; false if no pairing of the first round has room for him.
  bool ApplyRanker(const Ptr<Match::HRDerbyPlayer>& entrant) { return rounds.SetPlayer(players.AddPlayer(entrant)); }
  bool ApplyRoundFinish() { return rounds.RoundFinish(info.roundNumber); }
  /// Simulates and settles whatever is still open, up to the final.
  void PlayOut(int difficult);
  /// Sets the user's pairing up as a match, in which the user's batter is always the away team.
  void OnHRDerbyStart(Match::DataManager& matchMgr, const SeasonInfo& sInfo) const;

  Ptr<Match::HRDerbyRound> GetUserPlayRound() const { return hrDerby->GetPlayerRound(); }
  auto GetPlayRounds(bool isSkipUserCtrl) const { return rounds.GetRounds(info.roundNumber, isSkipUserCtrl); }
  bool isRoundEnd() const { return hrDerby->isRoundEnd(); }

  const Ptr<Match::HRDerby> hrDerby = MakePtr<Match::HRDerby>(kRounds);
  Match::HRDerbyInfo& info = hrDerby->info;
  Match::HRDerbyRounds& rounds = hrDerby->rounds;
  Match::HRDerbyPlayers& players = hrDerby->players;
};

/// Returns a card with which a batter enters the derby. If he is one of the user's players, it is a copy of the user's
/// card, which the derby must not change. Otherwise it is new.
Ptr<PlayerBase> NewEntrantCard(bool isUsers, int uniqueID, int playerID, uint8_t enchant, uint8_t rank);
Ptr<MyPlayerBase> NewCreatedEntrant(bool isUsers, int uniqueID);

}  // namespace Season
