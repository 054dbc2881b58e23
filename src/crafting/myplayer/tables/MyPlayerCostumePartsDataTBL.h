#pragma once

#include "app/tables/Table.h"

struct MyPlayerCostumePartsData {
  bool isFace() const { return costumeType == 1; }

  int costumeType = 0, subSection = 0, subSectionUID = 0;
};

// Partial: only the faces' types; it has no rows yet, and is not loaded.
/// The faces, beards and hair that a user-created player may have.
class MyPlayerCostumePartsDataTBL : public ListTable<MyPlayerCostumePartsDataTBL, MyPlayerCostumePartsData> {
 public:
  /// The type of that face, or -1.
  static int GetSubSectionFromUID(int faceUID) {
    auto* face = FindRow([&](const auto& row) { return row.isFace() && row.subSectionUID == faceUID; });
    return face ? face->subSection : -1;
  }

 private:
  MyPlayerCostumePartsData ReadRow(const Row& row) override { return {row.Int(1), row.Int(2), row.Int(4)}; }
};
