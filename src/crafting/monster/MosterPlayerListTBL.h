#pragma once

#include "app/tables/Table.h"

struct MosterPlayerListData {
  /// The event, and the card within it.
  int type = 0, monsterID = 0;
  int playerID = 0, sequence = 0;
  /// -1 without a skill of its own.
  StringId specialSkillString{-1};
};

/// The cards that each monster event offers.
class MosterPlayerListTBL : public ListTable<MosterPlayerListTBL, MosterPlayerListData> {
 public:
  static std::vector<const MosterPlayerListData*> GetData(int type) {
    return FindRows(&MosterPlayerListData::type, type);
  }
  static const MosterPlayerListData* GetData(int type, int monsterID);

 private:
  MosterPlayerListData ReadRow(const Row& row) override;
};
