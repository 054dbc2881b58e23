#pragma once

#include "app/tables/Table.h"

/// What one uniform consists of. Parts are ids of `PlayerDefinePartsItemTBL`, -1 for none; colours are ids of
/// `TeamColorTBL`.
struct TeamUniformData {
  /// In spite of the name, the uniform's own id.
  int nTeamID;
  std::string szTeamName;
  int nYear, nTeamType;
  std::string szDugOut;
  int nUnderShirtLongL, nUnderShirtLongR, nUnderShirtHalf;
  int nCap1, nCap2, nHelmetR, nHelmetL, nHelmetDR, nHelmetDL;
  int nBody, nBodyFat, nPants, nPantsFat, nPantsShort, nPantsShortFat, nShoes;
  int nCBody, nCFoot, nCHelmet, nCGlove, nCGloveR;
  std::string fontType;
  bool useFrontFont;
  int nStrokeColorBack, nStroke2ColorBack, nNumColorBack;
  int nStrokeColorFront, nStroke2ColorFront, nNumColorFront;
  bool useNameTexture;
  int nNameColor, nameStrokeColor;
  std::string szPreview;

  int GetPants(bool fat, int pantsType) const {
    if (pantsType == 0) return fat ? nPantsFat : nPants;
    return fat ? nPantsShortFat : nPantsShort;
  }
  int GetHelmet(bool left, bool faceGuard) const {
    if (faceGuard) return left ? nHelmetDL : nHelmetDR;
    return left ? nHelmetL : nHelmetR;
  }
};

/// What the players of each club wear, at home and away.
class TeamUniformTBL : public KeyedTable<TeamUniformTBL, TeamUniformData, &TeamUniformData::nTeamID> {
 public:
  /// Null for an unknown uniform, which is logged.
  static const TeamUniformData* GetData(int nUniformUID);
  /// The first uniform of a club; -1 for an unknown club.
  static int GetUniformID(int teamType);

 private:
  TeamUniformData ReadRow(const Row& row) override;
};
