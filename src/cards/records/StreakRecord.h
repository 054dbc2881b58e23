#pragma once

#include "cards/records/IRecord.h"

/// One card's streaks: over games, and over turns at bat or batters faced.
class StreakRecord : public IRecord {
 public:
  NESTED_ENUM(Type, int, Game_Hit, Game_Homerun, Game_RBI, Game_Runs, Game_Steal, Bat_Hit, Bat_Homerun, Game_QS,
              Bat_Strikeout, Bat_Out, RecordMax)

  /// The streak now running, and the longest.
  struct Value {
    Value() = default;
    explicit Value(uint16_t both) : Value(both, both) {}
    Value(uint16_t ongoing, uint16_t maximum) : ongoing(ongoing), maximum(maximum) {}

    /// Makes the streak longer by one if `value` is positive; returns false otherwise.
    bool Renew(int value);
    /// Ends the streak; false if none was running.
    bool Break() { return std::exchange(ongoing, 0) != 0; }
    std::string ToString() const { return Format("{0}, Max({1})", ongoing, maximum); }

    static int CompareByOngoing(Value left, Value right) { return Compare(left.ongoing, right.ongoing); }
    static int CompareByMaxinum(Value left, Value right) { return Compare(left.maximum, right.maximum); }
    bool operator==(const Value&) const = default;

    uint16_t ongoing = 0, maximum = 0;
  };

  StreakRecord(int uID, int playerID, int teamID, uint8_t enchant, bool isMyPlayer, std::string playerName,
               uint8_t rank = 0, uint8_t playStyle = 0, bool isAwakening = false);
  RecordType recordType() const override { return RecordType::Streak; }

  Value GetRecord(Type type) const { return At(record, type); }
  void SetRecord(Type type, Value value) { At(record, type) = value; }
  /// Returns an empty value if there is no streak with this index.
  Value operator[](int index) const { return AtOrEmpty(record, index); }
  void Reset() { record = {}; }
  // With `isLastValue`, the copy's longest streaks are replaced by those that are still running.
  void CopyTo(StreakRecord& target, bool isLastValue) const;
  Ptr<StreakRecord> Clone(bool isLastValue = false) const;

  std::array<Value, ToInt(Type::RecordMax)> record;
  std::string playerName;
};
