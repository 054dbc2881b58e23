#pragma once

#include "app/tables/Table.h"

struct versusRecordMissionName {
  int type;
  StringId name, desc;
};

/// What each kind of record mission is called.
// Partial: only the look-up of the result screens.
class VersusRecordMissionNameTBL : public ListTable<VersusRecordMissionNameTBL, versusRecordMissionName> {
 public:
  static StringId GetDataName(int type);

 private:
  versusRecordMissionName ReadRow(const Row& row) override;
};
