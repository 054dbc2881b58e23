#pragma once

#include "app/tables/Table.h"

struct MyPlayerPlaypointData {
  /// 1 for matches of the season, 2 for versus matches. `level` is the difficulty of the season, or the user's class in
  /// versus matches.
  int modeType;
  int level;
  /// What the player has done, such as 4 for a home run. Numbers from 1 on are for batters, those from 100 on for
  /// pitchers.
  int recordType;
  int playPoint, maxPlayPoint;
};

/// The play points that a user-created player earns in a match for each kind of record, such as home runs, up to a
/// limit. They pay for his growth.
class MyPlayerPlaypointTBL : public ListTable<MyPlayerPlaypointTBL, MyPlayerPlaypointData> {
 public:
  static std::vector<const MyPlayerPlaypointData*> GetRecord(int modeType, int level);
  /// The name of a kind of record; -1 for an unknown kind.
  static StringId GetStringID(int modeType, int recordType);
  static std::vector<int> GetLevel(int modeType);
  /// The points for that record at each level.
  static std::vector<int> GetRecordTypeInfo(int modeType, int recordType);
  /// The kinds of records that earn points.
  static std::vector<int> GetRecordTypes(int modeType);

 private:
  MyPlayerPlaypointData ReadRow(const Row& row) override;
};
