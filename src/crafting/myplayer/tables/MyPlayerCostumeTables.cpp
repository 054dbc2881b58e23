/*
 * Looks up the choices for a created player's looks. The name lists and the index lookups are
 * built on the same rows, so the place of a name in its list is the index to ask for.
 */
#include "crafting/myplayer/tables/MyPlayerCostumeTables.h"

#include "cards/myplayer/Choices.h"

TABLE(MyPlayerBasicDataColorTBL)
TABLE(MyPlayerBasicDataTeamTBL)
TABLE(MyPlayerCostumeTeamPartsDataTBL)
TABLE(MyPlayerCostumeFormDataTBL)

namespace {

// Returns a pointer into `rows`, not a copy, so the rows must outlive it; null when the index is
// out of range.
template <class Data>
const Data* RowAt(const std::vector<Data>& rows, int index) {
  return HasIndex(rows, index) ? &rows[index] : nullptr;
}

}  // namespace

std::vector<StringId> MyPlayerBasicDataColorTBL::GetStringID() { return NamesOf(Rows()); }

const MyPlayerBasicDataColorData* MyPlayerBasicDataColorTBL::GetDataIndex(int index) { return RowAt(Rows(), index); }

std::vector<StringId> MyPlayerCostumeTeamPartsDataTBL::GetStringID(int costumeType) {
  return NamesOf(FindRows(&MyPlayerCostumeTeamPartsData::costumeType, costumeType));
}

int MyPlayerCostumeTeamPartsDataTBL::GetDataCount(int costumeType) { return Count(GetStringID(costumeType)); }

const MyPlayerCostumeTeamPartsData* MyPlayerCostumeTeamPartsDataTBL::GetDataIndex(int costumeType, int index) {
  return AtOrEmpty(FindRows(&MyPlayerCostumeTeamPartsData::costumeType, costumeType), index);
}

MyPlayerCostumeFormData MyPlayerCostumeFormDataTBL::ReadRow(const Row& row) {
  MyPlayerCostumeFormData data{.height = row.Int(0), .stringNum = row.StringId(1), .formData = {}};
  // Builds follow as pairs of id and name. A row of 8 columns gives three builds, from columns 2,
  // 4 and 6; with 7 columns, the last id has no name and is dropped.
  for (int column = 2; column + 1 < row.size(); column += 2) {
    data.formData.push_back({row.Int(column), row.StringId(column + 1)});
  }
  return data;
}

std::vector<StringId> MyPlayerCostumeFormDataTBL::GetHeightStringID() { return NamesOf(Rows()); }

std::vector<StringId> MyPlayerCostumeFormDataTBL::GetFormStringID(int height) {
  const auto* row = FindRow(&MyPlayerCostumeFormData::height, height);
  return row ? NamesOf(row->formData) : std::vector<StringId>();
}

const MyPlayerCostumeFormData* MyPlayerCostumeFormDataTBL::GetHeightDataIndex(int index) {
  return RowAt(Rows(), index);
}

const MyPlayerCostumeFormDataBodyType* MyPlayerCostumeFormDataTBL::GetFormDataIndex(int height, int index) {
  const auto* row = FindRow(&MyPlayerCostumeFormData::height, height);
  return row ? RowAt(row->formData, index) : nullptr;
}

bool MyPlayerCostumeFormDataTBL::GetDefaultFormByHeight(int height, int& formID) {
  constexpr int kMiddling = 1;
  // Index 1 is the second build of the height. A known height with fewer builds still returns
  // true, with 0 as the form.
  const auto* build = GetFormDataIndex(height, kMiddling);
  formID = build ? build->formID : 0;
  return FindRow(&MyPlayerCostumeFormData::height, height);
}
