#pragma once

#include "match/live/wire/BookBodies.h"
#include "standin/live/Fixture.h"
#include "standin/live/Play.h"
#include "standin/live/TeamBook.h"

namespace Match::Msg {
struct Pitch;
}

namespace StandIn {

/// The state of a match between two users. The phones only show it; this is what counts.
class Scorebook {
 public:
  using Side = Match::FieldType;

  Scorebook(const MatchRules& rules, MatchTeam away, MatchTeam home);

  TeamBook& of(Side side) { return side == Side::Away ? away : home; }
  const TeamBook& of(Side side) const { return side == Side::Away ? away : home; }
  Side battingSide() const { return half == Match::InningType::Top ? Side::Away : Side::Home; }
  TeamBook& batting() { return of(battingSide()); }
  TeamBook& fielding() { return of(Other(battingSide())); }
  bool isHalfOver() const { return count.outCount >= Match::kOutsPerHalf; }
  bool isOver() const;

  Play BeginPlay() const;
  /// What a pitch in the zone, or outside it, means at this count.
  Match::HitResult Call(bool isStrike) const;
  /// Enters a play, and returns the runs that scored.
  int Enter(const Match::Msg::Pitch& pitch, const Play& play);
  /// Numbers an entry of the play-by-play, and adds it to its players' statistics. False if it is about another
  /// half-inning.
  bool Enter(Match::GameSituationInfo& entry);
  void Enter(const Match::Msg::TurnReport& turn);
  void ChargeError(int fielder);
  /// Makes all changes or none.
  bool Change(Side side, const Match::ChangeList& changes);
  void NextHalf();
  /// Names the pitchers of record of a match that was played out.
  void Close();

  // The parts of the state, as they are sent to the phones.
  Match::Msg::MatchInfo Info() const;
  Match::Msg::Records Records() const;
  Match::Msg::RunnerInfo Field() const;
  Match::Msg::BatterAdmission Admission();
  Match::Msg::BallCount BallCount();
  Match::Msg::InningChange InningChange() const;
  Match::Msg::Totals Totals() const { return {away.runs(), home.runs()}; }

  TeamBook away, home;
  int inning;
  Match::InningType half = Match::InningType::Top;
  Match::Msg::Count count;
  Match::RunnerData runners;
  Match::GameSituation playByPlay;
  /// The pitchers with the win, the loss and the save.
  std::array<Match::MatchId, 3> pitchersOfRecord;

 private:
  void ResetCount();
  void CountPitch(Match::HitResult result);
  void TirePitcher(const Match::Msg::Pitch& pitch, const Play& play);
  int MoveRunners(const Play& play);
  void Score(const Match::xRunnerData& runner);
  /// Notes that the batter has reached base by an error, so that his run does not count against the pitcher.
  void AcquitPitcher(int batter);

  MatchRules rules_;
  /// Who has reached base by an error in this half. Their runs do not count against the pitcher.
  std::set<int> onByError_;
  /// True if the batter has scored in the latest play. If the play-by-play then reports that an error let him reach
  /// base, his run is taken off the pitcher's.
  bool hasBatterScored_ = false;
  /// For each side, its lead when its latest pitcher came in.
  std::array<int, 2> leadAtRelief_{};
};

}  // namespace StandIn
