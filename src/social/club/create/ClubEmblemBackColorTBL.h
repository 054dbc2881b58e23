#pragma once

#include "app/tables/Table.h"

struct EmblemBackColorData {
  int uID, iconID;
  Color color;
};

/// The colours that each emblem icon comes in.
class ClubEmblemBackColorTBL
    : public KeyedTable<ClubEmblemBackColorTBL, EmblemBackColorData, &EmblemBackColorData::uID> {
  EmblemBackColorData ReadRow(const Row& row) override;
};
