#pragma once

#include "cards/records/CountedRecord.h"

/// The batting and fielding counters of one card, for a game, a season or a career.
class BatterRecord : public CountedRecord {
 public:
  NESTED_ENUM(Type, int, Game, Bat, SacrificeHit, Hit1, Hit2, Hit3, Homerun, RBI, Runs, StrikeOut, Balls, BallD,
              StealTry, StealSuccess, BError, RecordMax)
  using enum Type;

  using CountedRecord::CountedRecord;
  RecordType recordType() const override { return RecordType::Batter; }

  int GetRecord(Type type) const { return At(record, type); }
  /// Only a positive value replaces the counter.
  void SetRecord(Type type, int value);
  /// Only a positive value is added.
  void AddRecord(Type type, int value) { At(record, type) += std::max(value, 0); }
  void Add(const BatterRecord& other);
  /// Returns 0 if there is no counter with this index.
  int operator[](int index) const { return AtOrEmpty(record, index); }
  void Reset();
  void SetGamePlay(int newLineup, int newOrder);
  void CopyTo(BatterRecord& target) const { target = *this; }
  Ptr<BatterRecord> Clone() const { return MakePtr<BatterRecord>(*this); }

  int AB() const;
  int HIT() const;
  uint16_t BSD() const;
  float AVG() const;
  float OBP() const;
  float SLG() const;
  float OPS() const { return OBP() + SLG(); }

  // These put the highest value first; only `CompareByTeam` puts the lowest id first. From `CompareByHomerun` on, equal
  // values are ordered too: mostly, the batter with fewer at-bats comes first.
  using Arg = const BatterRecord&;
  static int CompareByTeam(Arg left, Arg right) { return Compare(left.teamID, right.teamID); }
  static int CompareByGame(Arg left, Arg right) { return More(left, right, Type::Game); }
  static int CompareByBat(Arg left, Arg right) { return More(left, right, Type::Bat); }
  static int CompareBySacrificeHit(Arg left, Arg right) { return More(left, right, Type::SacrificeHit); }
  static int CompareByHit1(Arg left, Arg right) { return More(left, right, Type::Hit1); }
  static int CompareByHit2(Arg left, Arg right) { return More(left, right, Type::Hit2); }
  static int CompareByHit3(Arg left, Arg right) { return More(left, right, Type::Hit3); }
  static int CompareByStrikeOut(Arg left, Arg right) { return More(left, right, Type::StrikeOut); }
  static int CompareByStealTry(Arg left, Arg right) { return More(left, right, Type::StealTry); }
  static int CompareByAB(Arg left, Arg right) { return Compare(right.AB(), left.AB()); }
  static int CompareByHomerun(Arg left, Arg right);
  static int CompareByRBI(Arg left, Arg right);
  static int CompareByRuns(Arg left, Arg right);
  static int CompareByBalls(Arg left, Arg right);
  static int CompareByBallD(Arg left, Arg right);
  static int CompareByStealSuccess(Arg left, Arg right);
  static int CompareByHIT(Arg left, Arg right);
  static int CompareByAVG(Arg left, Arg right);
  static int CompareByOBP(Arg left, Arg right);
  static int CompareBySLG(Arg left, Arg right);
  static int CompareByOPS(Arg left, Arg right);
  /// In batting order, each substitute behind the man he replaced.
  static int CompareByLineupNo(Arg left, Arg right);

  std::array<int, ToInt(Type::RecordMax)> record{};
  /// The slot of the batting order in which the player entered the game.
  uint8_t lineup = 0;

 private:
  static int More(Arg left, Arg right, Type type) { return Compare(right.GetRecord(type), left.GetRecord(type)); }
};
