#pragma once

#include "match/modules/homerun/HRDerby.h"

struct SeasonInfo;
namespace Match {
class DataManager;
}

namespace Season {

class HomerunRankers;

/// The running home run derby: builds its bracket, bats for the computer and sets up the user's game.
class HRDerbyManager {
 public:
  static constexpr int kRounds = 3;

  struct Simulated {
    int count = 0;
    float distance = 0;
  };
  /// A computer's batter's at-bat at that level of the season.
  static Simulated GetSimulResult(int difficult, const Match::HRDerbyPlayer& player, bool rematch);
  /// Both at-bats of a pairing, without settling it; a tie goes to the home side. False when a side is missing.
  static bool Simulate(int difficult, Match::HRDerbyRound& round);

  /// False when the table has no pairings.
  bool ApplyRounds();
  void ApplyRankers(const HomerunRankers& rankers, int userTeamID);
  /// False when no pairing of the first round has a place for him.
  bool ApplyRanker(const Ptr<Match::HRDerbyPlayer>& entrant) { return rounds.SetPlayer(players.AddPlayer(entrant)); }
  bool ApplyRoundFinish() { return rounds.RoundFinish(info.roundNumber); }
  /// Simulates and settles whatever is still open, up to the final.
  void PlayOut(int difficult);
  /// The user's batter is always the away team.
  void OnHRDerbyStart(Match::DataManager& matchMgr, const SeasonInfo& sInfo) const;

  Ptr<Match::HRDerbyRound> GetUserPlayRound() const { return hrDerby->GetPlayerRound(); }
  auto GetPlayRounds(bool isSkipUserCtrl) const { return rounds.GetRounds(info.roundNumber, isSkipUserCtrl); }
  bool isRoundEnd() const { return hrDerby->isRoundEnd(); }

  const Ptr<Match::HRDerby> hrDerby = MakePtr<Match::HRDerby>(kRounds);
  Match::HRDerbyInfo& info = hrDerby->info;
  Match::HRDerbyRounds& rounds = hrDerby->rounds;
  Match::HRDerbyPlayers& players = hrDerby->players;
};

/// A copy of the user's card of that unique id, or else a new card; an entrant's card is his own.
Ptr<PlayerBase> NewEntrantCard(bool isUsers, int uniqueID, int playerID, uint8_t enchant, uint8_t rank);
Ptr<MyPlayerBase> NewCreatedEntrant(bool isUsers, int uniqueID);

}  // namespace Season
