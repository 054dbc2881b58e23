/*
 * Reads what each rank adds to a card.
 */
#include "cards/growth/ManageRankUpStatUpTBL.h"

TABLE(ManageRankUpStatUpTBL)

ManageRankUpStatUpData ManageRankUpStatUpTBL::ReadRow(const Row& row) {
  ManageRankUpStatUpData data{
      row.Byte(0),  row.Ints<7>(1), {}, row.Ints<3>(40), row.Enum<ManageRankUpStatUpData::BonusType>(43),
      row.Byte(44), row.Int(45)};
  // Each pitch slot takes four columns from 8 on: slot 0 reads 8 to 11, slot 1 reads 12 to 15.
  for (int slot = 0; slot < kPitchSlotCount; ++slot) data.statRankupPitch[slot].pitchStat = row.Ints<4>(8 + 4 * slot);
  return data;
}
