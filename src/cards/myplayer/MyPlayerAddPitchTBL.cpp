/*
 * Finds the row of a pitch by form, together with either the kind of pitch or its id. A pair that
 * the table doesn't have gives null, 0 or false, so callers may ask for any combination.
 */
#include "cards/myplayer/MyPlayerAddPitchTBL.h"

TABLE(MyPlayerAddPitchTBL)

MyPlayerAddPitchData MyPlayerAddPitchTBL::ReadRow(const Row& row) {
  // The pitch's four values follow one another from column 4.
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Ints<4>(4)};
}

const MyPlayerAddPitchData* MyPlayerAddPitchTBL::GetPitchingData(int form, int pitchingType) {
  return FindRow([&](const auto& data) { return data.form == form && data.pitchingType == pitchingType; });
}

int MyPlayerAddPitchTBL::GetPitchingType(int form, int pitchingID) {
  const auto* data = FindRow([&](const auto& row) { return row.form == form && row.pitchingID == pitchingID; });
  return data ? data->pitchingType : 0;
}

bool MyPlayerAddPitchTBL::GetIsEnableAdd(int form, int pitchingType) {
  const auto* data = GetPitchingData(form, pitchingType);
  return data && data->isAdd();
}
