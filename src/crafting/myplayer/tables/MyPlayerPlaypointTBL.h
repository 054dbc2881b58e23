#pragma once

#include "app/tables/Table.h"

struct MyPlayerPlaypointData {
  /// 1 for the season, 2 for versus.
  int modeType;
  int level;
  /// A batter's from 1, a pitcher's from 100.
  int recordType;
  int playPoint, maxPlayPoint;
};

/// The play points that the user-created player earns with each kind of record, and their limits.
class MyPlayerPlaypointTBL : public ListTable<MyPlayerPlaypointTBL, MyPlayerPlaypointData> {
 public:
  static std::vector<const MyPlayerPlaypointData*> GetRecord(int modeType, int level);
  /// The name of a kind of record; -1 for an unknown one.
  static StringId GetStringID(int modeType, int recordType);
  static std::vector<int> GetLevel(int modeType);
  /// What that record earns at each level.
  static std::vector<int> GetRecordTypeInfo(int modeType, int recordType);
  /// The kinds of records that count.
  static std::vector<int> GetRecordTypes(int modeType);

 private:
  MyPlayerPlaypointData ReadRow(const Row& row) override;
};
