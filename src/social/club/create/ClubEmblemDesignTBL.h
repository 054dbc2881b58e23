#pragma once

#include "app/tables/Table.h"

struct EmblemDesignData {
  int uID;
  std::string rescName;
};

/// The icons of club emblems.
// Partial: only the columns and look-ups that are read so far.
class ClubEmblemDesignTBL : public KeyedTable<ClubEmblemDesignTBL, EmblemDesignData, &EmblemDesignData::uID> {
  EmblemDesignData ReadRow(const Row& row) override;
};
