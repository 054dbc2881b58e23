#pragma once

#include "app/tables/Table.h"

struct TeamColorData {
  int nColorID = 0;
  std::string szColorName;
  Color color;
};

/// The colours that other tables, such as `TeamUniformTBL`, name by their ids.
class TeamColorTBL : public KeyedTable<TeamColorTBL, TeamColorData, &TeamColorData::nColorID> {
 public:
  static const TeamColorData* GetData(int colorID) { return colorID != 0 ? Find(colorID) : nullptr; }

 private:
  TeamColorData ReadRow(const Row& row) override;
};
