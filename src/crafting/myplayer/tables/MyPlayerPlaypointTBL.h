#pragma once

#include "app/tables/Table.h"

struct MyPlayerPlaypointData {
  /// 1 for the season, 2 for versus.
  int modeType;
  int level;
  /// Records of batters count from 1, those of pitchers from 100.
  int recordType;
  int playPoint, maxPlayPoint;
};

/// The play points that a user-created player earns for each kind of record in a match, and their limits.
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
