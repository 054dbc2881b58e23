#pragma once

#include "cards/records/CountedRecord.h"

/// The pitching counters of one card, for a game, a season or a career.
class PitcherRecord : public CountedRecord {
 public:
  NESTED_ENUM(Type, int, Game, Outs, Win, Lose, Save, OpponentBat, SacrificeHit, PHit, PHomerun, PRuns, PStrikeOut,
              Balls, BallD, QS, CG, SHO, Hold, PError, RecordMax)
  using enum Type;

  using CountedRecord::CountedRecord;
  RecordType recordType() const override { return RecordType::Pitcher; }

  int GetRecord(Type type) const { return At(record, type); }
  /// A negative value is ignored.
  void SetRecord(Type type, int value);
  /// Only a positive value is added.
  void AddRecord(Type type, int value) { At(record, type) += std::max(value, 0); }
  void Add(const PitcherRecord& other);
  /// Returns 0 if there is no counter with this index.
  int operator[](int index) const { return AtOrEmpty(record, index); }
  void Reset();
  void SetGamePlay(int newOrder) { order = newOrder; }
  void CopyTo(PitcherRecord& target) const { target = *this; }
  Ptr<PitcherRecord> Clone() const { return MakePtr<PitcherRecord>(*this); }

  float Inning() const;
  std::string InningString() const;
  uint16_t BSD() const;
  float ERA() const;
  float OBA() const;
  float WHIP() const;

  // These put the highest value first, except that the lowest team id, ERA, OBA or WHIP comes first. From
  // `CompareByWin` on, a tie goes to the pitcher with more outs.
  using Arg = const PitcherRecord&;
  static int CompareByTeam(Arg left, Arg right) { return Compare(left.teamID, right.teamID); }
  static int CompareByGame(Arg left, Arg right) { return More(left, right, Type::Game); }
  static int CompareByOuts(Arg left, Arg right) { return More(left, right, Type::Outs); }
  static int CompareByLose(Arg left, Arg right) { return More(left, right, Type::Lose); }
  static int CompareByOpponentBat(Arg left, Arg right) { return More(left, right, Type::OpponentBat); }
  static int CompareBySacrificeHit(Arg left, Arg right) { return More(left, right, Type::SacrificeHit); }
  static int CompareByPHit(Arg left, Arg right) { return More(left, right, Type::PHit); }
  static int CompareByPHomerun(Arg left, Arg right) { return More(left, right, Type::PHomerun); }
  static int CompareByPRuns(Arg left, Arg right) { return More(left, right, Type::PRuns); }
  static int CompareByBalls(Arg left, Arg right) { return More(left, right, Type::Balls); }
  static int CompareByBallD(Arg left, Arg right) { return More(left, right, Type::BallD); }
  static int CompareByInning(Arg left, Arg right) { return CompareByOuts(left, right); }
  static int CompareByBSD(Arg left, Arg right) { return Compare(right.BSD(), left.BSD()); }
  static int CompareByWin(Arg left, Arg right);
  static int CompareByHold(Arg left, Arg right);
  static int CompareBySave(Arg left, Arg right);
  static int CompareByPStrikeOut(Arg left, Arg right);
  static int CompareByQS(Arg left, Arg right);
  static int CompareByCG(Arg left, Arg right);
  static int CompareBySHO(Arg left, Arg right);
  static int CompareByERA(Arg left, Arg right);
  static int CompareByOBA(Arg left, Arg right);
  static int CompareByWHIP(Arg left, Arg right);
  /// Puts pitchers in the order in which they came into the game.
  static int CompareByPotision(Arg left, Arg right) { return Compare(left.order, right.order); }

  std::array<int, ToInt(Type::RecordMax)> record{};

 private:
  static int More(Arg left, Arg right, Type type) { return Compare(right.GetRecord(type), left.GetRecord(type)); }
};
