#pragma once

#include "app/tables/Table.h"

struct StadiumData {
  int uID = 0;
  std::string name, regionName;
};

/// The ballparks of the league.
class StadiumTBL : public KeyedTable<StadiumTBL, StadiumData, &StadiumData::uID> {
  StadiumData ReadRow(const Row& row) override;
};
