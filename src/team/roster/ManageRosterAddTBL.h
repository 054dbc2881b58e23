/*
 * Holds what a further roster costs in money and in cash, looked up by `rosterId`.
 */
#pragma once

#include "app/tables/Table.h"

struct ManageRosterAddData {
  int rosterId, rosterAddMoney, rosterAddCash;
};

/// The price of each further roster.
class ManageRosterAddTBL : public KeyedTable<ManageRosterAddTBL, ManageRosterAddData, &ManageRosterAddData::rosterId> {
  ManageRosterAddData ReadRow(const Row& row) override;
};
