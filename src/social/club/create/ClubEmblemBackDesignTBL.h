#pragma once

#include "app/tables/Table.h"

struct EmblemBackDesignData {
  int uID;
  std::string rescName;
};

/// The shapes of club emblems. A club's key names one, though none is drawn yet.
class ClubEmblemBackDesignTBL
    : public KeyedTable<ClubEmblemBackDesignTBL, EmblemBackDesignData, &EmblemBackDesignData::uID> {
  EmblemBackDesignData ReadRow(const Row& row) override;
};
