#pragma once

#include "app/tables/Table.h"
#include "ui/look/LabelOptionData.h"

/// The looks that labels ask for by number.
class UILabelOptionTBL : public KeyedTable<UILabelOptionTBL, LabelOptionData, &LabelOptionData::uID> {
  LabelOptionData ReadRow(const Row& row) override;
};
