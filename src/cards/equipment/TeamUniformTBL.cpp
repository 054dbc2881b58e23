#include "cards/equipment/TeamUniformTBL.h"

TABLE(TeamUniformTBL)

const TeamUniformData* TeamUniformTBL::GetData(int nUniformUID) {
  const auto* uniform = Find(nUniformUID);
  if (!uniform) Log::Error("[TBL] {0} : uniform({1}) is not exists!", Inst().ToString(), nUniformUID);
  return uniform;
}

int TeamUniformTBL::GetUniformID(int teamType) {
  const auto* uniform = FindRow(&TeamUniformData::nTeamType, teamType);
  return uniform ? uniform->nTeamID : -1;
}

TeamUniformData TeamUniformTBL::ReadRow(const Row& row) {
  return {.nTeamID = row.Int(0),
          .szTeamName = row.Text(1),
          .nYear = row.Int(2),
          .nTeamType = row.Int(3),
          .szDugOut = row.Text(4),
          .nUnderShirtLongL = row.Int(5),
          .nUnderShirtLongR = row.Int(6),
          .nUnderShirtHalf = row.Int(7),
          .nCap1 = row.Int(8),
          .nCap2 = row.Int(9),
          .nHelmetR = row.Int(10),
          .nHelmetL = row.Int(11),
          .nHelmetDR = row.Int(12),
          .nHelmetDL = row.Int(13),
          .nBody = row.Int(14),
          .nBodyFat = row.Int(15),
          .nPants = row.Int(16),
          .nPantsFat = row.Int(17),
          .nPantsShort = row.Int(18),
          .nPantsShortFat = row.Int(19),
          .nShoes = row.Int(20),
          .nCBody = row.Int(21),
          .nCFoot = row.Int(22),
          .nCHelmet = row.Int(23),
          .nCGlove = row.Int(24),
          .nCGloveR = row.Int(25),
          .fontType = row.Text(26),
          .useFrontFont = row.Int(27) == 1,
          .nStrokeColorBack = row.Int(28),
          .nStroke2ColorBack = row.Int(29),
          .nNumColorBack = row.Int(30),
          .nStrokeColorFront = row.Int(31),
          .nStroke2ColorFront = row.Int(32),
          .nNumColorFront = row.Int(33),
          .useNameTexture = row.Int(34) == 1,
          .nNameColor = row.Int(35),
          .nameStrokeColor = row.Int(36),
          .szPreview = row.Text(37)};
}
