/*
 * Maps columns 0 to 16 of a row to a `StaffData` strictly by number, so a column inserted in the
 * table shifts all that follow it. The four names are stored as numbers, from which a `PlayerName`
 * is made.
 */
#include "cards/staff/StaffTBL.h"

TABLE(StaffTBL)

StaffData StaffTBL::ReadRow(const Row& row) {
  return {.staffNO = row.Int(0),
          .staffID = row.Int(1),
          .position = row.Enum<Staff::Position>(2),
          .grade = row.Byte(3),
          .teamNo = row.Int(4),
          .teamEffectType = row.Enum<Staff::TeamEffectType>(5),
          .teamEffectValue = row.Float(6),
          .teamEffectNameID = row.StringId(7),
          .shortNameData = PlayerName(row.Int(8)),
          .fullNameData = PlayerName(row.Int(9)),
          .firstNameData = PlayerName(row.Int(10)),
          .lastNameData = PlayerName(row.Int(11)),
          .photoPath = row.Text(12),
          .usable = row.Byte(13),
          .detailInfoCareer = row.StringId(14),
          .detailInfoChampionship = row.StringId(15),
          .detailInfoAdvance = row.StringId(16)};
}
