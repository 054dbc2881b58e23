#pragma once

#include "app/tables/Table.h"

struct MyPlayerCostumePartsData {
  /// What the user can choose with this row: 1 a face, 2 a beard, 3 hair, 4 a hair colour.
  int costumeType = 0;
  /// For a face, its type. Each type of face has its own beards.
  int subSection = 0;
  /// For a beard, the type of face to which it belongs.
  int mustacheType = 0;
  /// The value that `MyPlayerCostumeData` keeps: the id of the part, or the colour.
  int subSectionUID = 0;
  StringId stringNum;
};

/// The faces, beards, hairstyles and hair colours for user-created players.
class MyPlayerCostumePartsDataTBL : public ListTable<MyPlayerCostumePartsDataTBL, MyPlayerCostumePartsData> {
 public:
  /// The type of that face; -1 for an unknown one.
  static int GetSubSectionFromUID(int faceUID);

  // The names of the choices, in the order of the table, and their number. To list the beards, pass the face, too.
  static std::vector<StringId> GetStringID(int costumeType);
  static std::vector<StringId> GetStringID(int costumeType, int faceUID);
  static int GetDataCount(int costumeType);
  /// The choice with that index; null if there is none.
  static const MyPlayerCostumePartsData* GetDataIndex(int costumeType, int index);
  static const MyPlayerCostumePartsData* GetDataIndex(int costumeType, int faceUID, int index);

 private:
  MyPlayerCostumePartsData ReadRow(const Row& row) override;
};
