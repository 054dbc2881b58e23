#pragma once

#include "app/tables/Table.h"

struct ManageRosterAddData {
  int rosterId, rosterAddMoney, rosterAddCash;
};

/// The price of each further roster.
// Partial: only the columns and look-ups that are read so far.
class ManageRosterAddTBL : public KeyedTable<ManageRosterAddTBL, ManageRosterAddData, &ManageRosterAddData::rosterId> {
  ManageRosterAddData ReadRow(const Row& row) override;
};
