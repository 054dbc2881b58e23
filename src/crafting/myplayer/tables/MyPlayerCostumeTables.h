#pragma once

#include "app/tables/Table.h"

// What the user can choose for the looks of a player whom they create. `MyPlayerCostumePartsDataTBL` has more choices.

struct MyPlayerBasicDataColorData {
  /// The colour of the player's card, which is also its play style.
  int color = 0;
  StringId stringNum;
};

/// The colours that the player's card can have.
class MyPlayerBasicDataColorTBL : public ListTable<MyPlayerBasicDataColorTBL, MyPlayerBasicDataColorData> {
 public:
  static std::vector<StringId> GetStringID();
  static int GetDataCount() { return Count(Rows()); }
  static const MyPlayerBasicDataColorData* GetDataIndex(int index);

 private:
  MyPlayerBasicDataColorData ReadRow(const Row& row) override { return {row.Int(0), row.StringId(1)}; }
};

struct MyPlayerBasicDataTeamData {
  int league = 0, division = 0;
};

/// The leagues and their divisions. The game doesn't use this table.
class MyPlayerBasicDataTeamTBL : public ListTable<MyPlayerBasicDataTeamTBL, MyPlayerBasicDataTeamData> {
  MyPlayerBasicDataTeamData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};

struct MyPlayerCostumeTeamPartsData {
  /// What the user can choose with this row: 11 a helmet, 12 a cap, 13 an undershirt, 14 trousers.
  int costumeType = 0;
  /// The value that `MyPlayerCostumeData` keeps.
  int subSection = 0;
  StringId stringNum;
};

/// The ways in which the player can wear his uniform.
class MyPlayerCostumeTeamPartsDataTBL
    : public ListTable<MyPlayerCostumeTeamPartsDataTBL, MyPlayerCostumeTeamPartsData> {
 public:
  static std::vector<StringId> GetStringID(int costumeType);
  static int GetDataCount(int costumeType);
  static const MyPlayerCostumeTeamPartsData* GetDataIndex(int costumeType, int index);

 private:
  MyPlayerCostumeTeamPartsData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.StringId(2)}; }
};

struct MyPlayerCostumeFormDataBodyType {
  /// The id of the build, which decides how the 3D model's bones are scaled.
  int formID = 0;
  StringId stringNum;
};

struct MyPlayerCostumeFormData {
  int height = 0;
  StringId stringNum;
  std::vector<MyPlayerCostumeFormDataBodyType> formData;
};

/// The heights for the player in centimetres, and the builds for each height.
class MyPlayerCostumeFormDataTBL : public ListTable<MyPlayerCostumeFormDataTBL, MyPlayerCostumeFormData> {
 public:
  static std::vector<StringId> GetHeightStringID();
  static std::vector<StringId> GetFormStringID(int height);
  static const MyPlayerCostumeFormData* GetHeightDataIndex(int index);
  static const MyPlayerCostumeFormDataBodyType* GetFormDataIndex(int height, int index);
  /// Sets `formID` to the medium build of that height; false and 0 for an unknown height.
  static bool GetDefaultFormByHeight(int height, int& formID);

 private:
  MyPlayerCostumeFormData ReadRow(const Row& row) override;
};
