#pragma once

#include "app/tables/Table.h"

struct EmblemBackSkinData {
  int uID;
  std::string rescName;
};

/// The backgrounds of club emblems.
class ClubEmblemBackSkinTBL : public KeyedTable<ClubEmblemBackSkinTBL, EmblemBackSkinData, &EmblemBackSkinData::uID> {
  EmblemBackSkinData ReadRow(const Row& row) override;
};
