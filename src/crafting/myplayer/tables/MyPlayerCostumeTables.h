#pragma once

#include "app/tables/Table.h"

// What else the looks of a user-created player offer.

struct MyPlayerBasicDataColorData {
  /// It becomes the play style of his card.
  int color = 0;
  StringId stringNum;
};

/// The colours of his card.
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

/// The leagues and their divisions.
class MyPlayerBasicDataTeamTBL : public ListTable<MyPlayerBasicDataTeamTBL, MyPlayerBasicDataTeamData> {
  MyPlayerBasicDataTeamData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};

struct MyPlayerCostumeTeamPartsData {
  /// 11 helmet, 12 cap, 13 undershirt, 14 trousers.
  int costumeType = 0;
  /// What the costume keeps of the choice.
  int subSection = 0;
  StringId stringNum;
};

/// The ways in which he may wear the uniform.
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
  /// The scale of the model's bones.
  int formID = 0;
  StringId stringNum;
};

struct MyPlayerCostumeFormData {
  int height = 0;
  StringId stringNum;
  std::vector<MyPlayerCostumeFormDataBodyType> formData;
};

/// His height in centimetres, and the builds of each.
class MyPlayerCostumeFormDataTBL : public ListTable<MyPlayerCostumeFormDataTBL, MyPlayerCostumeFormData> {
 public:
  static std::vector<StringId> GetHeightStringID();
  static std::vector<StringId> GetFormStringID(int height);
  static const MyPlayerCostumeFormData* GetHeightDataIndex(int index);
  static const MyPlayerCostumeFormDataBodyType* GetFormDataIndex(int height, int index);
  /// The middling build of that height; false and 0 for an unknown one.
  static bool GetDefaultFormByHeight(int height, int& formID);

 private:
  MyPlayerCostumeFormData ReadRow(const Row& row) override;
};
