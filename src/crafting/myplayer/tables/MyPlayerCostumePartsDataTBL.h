#pragma once

#include "app/tables/Table.h"

struct MyPlayerCostumePartsData {
  /// 1 face, 2 beard, 3 hair, 4 colour of the hair.
  int costumeType = 0;
  /// The type of a face.
  int subSection = 0;
  /// The type of face that a beard is for.
  int mustacheType = 0;
  /// What the costume keeps of the choice: the part, or the colour.
  int subSectionUID = 0;
  StringId stringNum;
};

/// The faces, beards and hair that a user-created player may have.
class MyPlayerCostumePartsDataTBL : public ListTable<MyPlayerCostumePartsDataTBL, MyPlayerCostumePartsData> {
 public:
  /// The type of that face, or -1.
  static int GetSubSectionFromUID(int faceUID);

  // What can be chosen, in its order; a face as well for the beards.
  static std::vector<StringId> GetStringID(int costumeType);
  static std::vector<StringId> GetStringID(int costumeType, int faceUID);
  static int GetDataCount(int costumeType);
  /// Null when the list has no such place.
  static const MyPlayerCostumePartsData* GetDataIndex(int costumeType, int index);
  static const MyPlayerCostumePartsData* GetDataIndex(int costumeType, int faceUID, int index);

 private:
  MyPlayerCostumePartsData ReadRow(const Row& row) override;
};
