#pragma once

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/records/StreakRecord.h"

/// One record for each card of a team.
template <class Record>
class RecordList : public std::vector<Ptr<Record>> {
 public:
  /// Finds a card's record by one of its ids or by both; an id of 0 is ignored. A user-created player is found only by
  /// the unique id.
  Ptr<Record> Find(int uID, int pID) const {
    auto* found = FindIf(*this, [&](const Ptr<Record>& record) {
      if (record->isMyPlayer) return record->uID == uID;
      return (uID == 0 || record->uID == uID) && (pID == 0 || record->subID == pID);
    });
    return found && (uID != 0 || pID != 0) ? *found : nullptr;
  }
  /// Adds a record; with `overlapCheck`, in place of the one that the card already has.
  Ptr<Record> Insert(Ptr<Record> record, bool overlapCheck = false) {
    if (overlapCheck) Remove(record->uID, record->subID);
    return this->emplace_back(std::move(record));
  }
  void Remove(int uID, int pID) { std::erase(*this, Find(uID, pID)); }
  /// The card's record, made from these values when it has none.
  template <class... Rest>
  Ptr<Record> Make(int uID, int pID, const Rest&... rest) {
    Ptr<Record> found = Find(uID, pID);
    return found ? found : Insert(MakePtr<Record>(uID, pID, rest...));
  }
  /// Adds a game's counters to the card's.
  Ptr<Record> Add(const Record& record) {
    Ptr<Record> found = Find(record.uID, record.subID);
    if (found) found->Add(record);
    return found ? found : Insert(record.Clone());
  }
  /// Appends the records, or with `clone` copies of them. `outRecord` can also be a list of `IRecord`.
  template <class Kind>
  void Gather(std::vector<Ptr<Kind>>& outRecord, bool clone = false) const {
    for (const auto& record : *this) outRecord.push_back(clone ? record->Clone() : record);
  }
};

/// The records of one team's players, for a game or a season.
class TeamRecord {
 public:
  TeamRecord(int uID, int tID, bool isUser) : userID(uID), teamID(tID), isUser(isUser) {}
  virtual ~TeamRecord() = default;

  void Reset();
  // The sums over all players.
  BatterRecord GetTeamBatterRecord() const;
  PitcherRecord GetTeamPitcherRecord() const;
  std::vector<Ptr<PitcherRecord>> GatherHoldPitchers() const;

  // Only a user's team keeps streaks; for any other team these do nothing.
  void InsertStreakRecord(Ptr<StreakRecord> record, bool overlapCheck = false);
  Ptr<StreakRecord> MakeStreakRecord(int uID, int pID, int tID);
  Ptr<StreakRecord> CopyStreakRecord(const StreakRecord& record, bool isLastValue);

  int userID, teamID;
  bool isUser;
  RecordList<BatterRecord> batterRecords;
  RecordList<PitcherRecord> pitcherRecords;
  RecordList<StreakRecord> streakRecords;
};

/// A team's batting and pitching counters, summed over its players and games.
class TeamTotalRecord {
 public:
  TeamTotalRecord(int uID, int tID);

  void Reset();
  void Add(const BatterRecord& record) { batterRecords.Add(record); }
  void Add(const PitcherRecord& record) { pitcherRecords.Add(record); }
  void Add(const TeamRecord& team);

  int userID, teamID;
  BatterRecord batterRecords;
  PitcherRecord pitcherRecords;
};
