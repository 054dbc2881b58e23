#pragma once

#include "app/tables/Table.h"

struct EmblemDesignData {
  int uID;
  std::string rescName;
};

/// The icons of club emblems.
class ClubEmblemDesignTBL : public KeyedTable<ClubEmblemDesignTBL, EmblemDesignData, &EmblemDesignData::uID> {
  EmblemDesignData ReadRow(const Row& row) override;
};
