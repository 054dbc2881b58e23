#pragma once

#include "app/tables/Table.h"

struct MosterPlayerListData {
  /// The number of the event, and of the card within it.
  int type = 0, monsterID = 0;
  int playerID = 0, sequence = 0;
  /// -1 if the card has no special skill.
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
