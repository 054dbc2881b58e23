#pragma once

#include "app/tables/Table.h"

struct EmblemBackDesignData {
  int uID;
  std::string rescName;
};

/// The shapes of club emblems. An emblem's key contains a shape, but none is drawn.
class ClubEmblemBackDesignTBL
    : public KeyedTable<ClubEmblemBackDesignTBL, EmblemBackDesignData, &EmblemBackDesignData::uID> {
  EmblemBackDesignData ReadRow(const Row& row) override;
};
