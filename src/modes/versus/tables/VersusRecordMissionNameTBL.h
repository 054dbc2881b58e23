#pragma once

#include "app/tables/Table.h"

struct versusRecordMissionName {
  int type;
  StringId name, desc;
};

/// What each kind of record mission is called, and what it asks for.
class VersusRecordMissionNameTBL : public ListTable<VersusRecordMissionNameTBL, versusRecordMissionName> {
 public:
  static StringId GetDataName(int type) { return Of(type).name; }
  static StringId GetDataDesc(int type) { return Of(type).desc; }
  static int GetDataCount() { return Count(Rows()); }

 private:
  static versusRecordMissionName Of(int type);
  versusRecordMissionName ReadRow(const Row& row) override;
};
