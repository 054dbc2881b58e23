#pragma once

#include "app/tables/Table.h"
#include "ui/look/ContentsColorTBL.h"

/// The colours of a signature, by the card's rank.
class PlayerDefineSignatureColorTBL
    : public KeyedTable<PlayerDefineSignatureColorTBL, SignatureColorData, &SignatureColorData::rank> {
  SignatureColorData ReadRow(const Row& row) override;
};
