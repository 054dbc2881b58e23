/*
 * Answers which looks a user can choose, and what they are called. `ChoicesOf` picks the rows of
 * one type and `ChoicesFor` narrows them to one face; the public methods make names, a number or a
 * single row from them. An index counts within the picked rows, so it fits only a list of names
 * that was made with the same arguments.
 */
#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"

#include "cards/myplayer/Choices.h"

TABLE(MyPlayerCostumePartsDataTBL)

namespace {

constexpr int kFaces = 1;
using Rows = std::vector<const MyPlayerCostumePartsData*>;

Rows ChoicesFor(int costumeType, int faceUID) {
  // Rows refer to the type of a face, not to its id. An unknown face becomes -1, which matches
  // only rows that have -1 themselves.
  int faceType = MyPlayerCostumePartsDataTBL::GetSubSectionFromUID(faceUID);
  return MyPlayerCostumePartsDataTBL::FindRows(
      [&](const auto& row) { return row.costumeType == costumeType && row.mustacheType == faceType; });
}

Rows ChoicesOf(int costumeType) {
  return MyPlayerCostumePartsDataTBL::FindRows(&MyPlayerCostumePartsData::costumeType, costumeType);
}

}  // namespace

MyPlayerCostumePartsData MyPlayerCostumePartsDataTBL::ReadRow(const Row& row) {
  return {.costumeType = row.Int(0),
          .subSection = row.Int(1),
          .mustacheType = row.Int(2),
          .subSectionUID = row.Int(3),
          .stringNum = row.StringId(4)};
}

int MyPlayerCostumePartsDataTBL::GetSubSectionFromUID(int faceUID) {
  // The type is compared, too, because the same column also holds the ids of other parts and
  // colours.
  auto* face = FindRow([&](const auto& row) { return row.costumeType == kFaces && row.subSectionUID == faceUID; });
  return face ? face->subSection : -1;
}

std::vector<StringId> MyPlayerCostumePartsDataTBL::GetStringID(int costumeType) {
  return NamesOf(ChoicesOf(costumeType));
}

std::vector<StringId> MyPlayerCostumePartsDataTBL::GetStringID(int costumeType, int faceUID) {
  return NamesOf(ChoicesFor(costumeType, faceUID));
}

int MyPlayerCostumePartsDataTBL::GetDataCount(int costumeType) { return Count(ChoicesOf(costumeType)); }

const MyPlayerCostumePartsData* MyPlayerCostumePartsDataTBL::GetDataIndex(int costumeType, int index) {
  // The list is temporary, but its pointers lead to the table's own rows, so the result outlives
  // it.
  return AtOrEmpty(ChoicesOf(costumeType), index);
}

const MyPlayerCostumePartsData* MyPlayerCostumePartsDataTBL::GetDataIndex(int costumeType, int faceUID, int index) {
  return AtOrEmpty(ChoicesFor(costumeType, faceUID), index);
}
