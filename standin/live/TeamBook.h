#pragma once

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "match/core/loading/MatchSections.h"
#include "standin/match/MatchTeam.h"
#include "standin/versus/VersusRecord.h"

namespace StandIn {

/// One side's page of the scorebook. Players have the ids by which the match knows them.
struct TeamBook {
  using Batting = BatterRecord::Type;
  using Pitching = PitcherRecord::Type;

  explicit TeamBook(MatchTeam entered);

  /// The player's id in the form that the phones use.
  Match::MatchId Named(int id) const { return {id, team.HasCreated(id)}; }
  int batter() const { return order[nextUp]; }
  int pitcher() const { return pitchers.back(); }
  bool IsInLineup(int id) const { return id == pitcher() || Contains(order, id); }
  /// Brings in a substitute, or lets two fielders exchange their positions. False if the rules forbid it.
  bool Change(const Match::ChangeData& change);

  int& Counter(int id, Batting type) { return At(batting[id], type); }
  int& Counter(int id, Pitching type) { return At(pitching[id], type); }
  /// Takes over the totals that a simulated match reports.
  void Store(const std::vector<Match::xPlayerRecord>& records, CardCounters& into) const;
  /// The counters that are not 0.
  std::vector<Match::xPlayerRecord> Records(const CardCounters& counters) const;
  /// The same counters, keyed by the cards' unique ids.
  CardCounters ByCard(const CardCounters& counters) const;

  /// The stamina of the pitcher on the mound, in points.
  float stamina() const;
  void SetStamina(int id, float points);

  int runs() const;
  std::vector<Match::xInningScore> innings() const;
  Match::BaseRecord line() const;

  /// The team as it began the match, except for the pitchers' stamina.
  MatchTeam team;
  std::array<int, Match::kBattingOrderLength> order{};
  int nextUp = 0;
  /// Everybody who has pitched, in order.
  std::vector<int> pitchers;
  /// How many pitches the last of these pitchers has thrown.
  int pitchCount = 0;
  std::vector<Match::xChangeData> changes;
  std::map<int, int> runsByInning;
  CardCounters batting, pitching;

 private:
  std::map<int, float> stamina_;
};

}  // namespace StandIn
