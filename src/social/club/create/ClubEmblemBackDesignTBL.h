#pragma once

#include "app/tables/Table.h"

struct EmblemBackDesignData {
  int uID;
  std::string rescName;
};

/// The designs of club emblems. An emblem's key contains the id of a design, but no screen draws it.
class ClubEmblemBackDesignTBL
    : public KeyedTable<ClubEmblemBackDesignTBL, EmblemBackDesignData, &EmblemBackDesignData::uID> {
  EmblemBackDesignData ReadRow(const Row& row) override;
};
