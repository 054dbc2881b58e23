/*
 * Turns ranks, grades and styles into colours. Potential grades have their own hex pairs here,
 * while play styles and signatures go through ids in ContentsColorTBL. Both kinds of signature, by
 * rank and for awakening, share SignatureColorsOf.
 */
#include "cards/utility/ColorUtility.h"

#include "app/helpers/Debug.h"
#include "cards/growth/ManageAwakeDefineTBL.h"
#include "cards/tables/PlayerDefineSignatureColorTBL.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/look/CustomColor.h"

namespace Manage::Utility {
namespace {

struct Gradient {
  const char *top, *bottom;
};

const Gradient& GradientOf(PotentialGrade grade) {
  static constexpr Gradient kByGrade[] = {{"FFFFFF", "FFFFFF"}, {"DF907F", "9A5E50"}, {"CDE9FF", "6BC9DD"},
                                          {"F4CD8B", "FFB505"}, {"56EDFF", "3B96FF"}, {"FF7777", "F82A2A"},
                                          {"FF9ADF", "FF1FB8"}};
  // A grade outside the table gets the first pair, plain white.
  return kByGrade[HasIndex(kByGrade, grade) ? ToInt(grade) : 0];
}

// A template, since the two row types share only the names of their four colour fields; the cast
// accepts whatever id type each uses.
template <class Data>
SignatureColors SignatureColorsOf(const Data& row) {
  auto color = [](auto id) { return ContentsColorTBL::GetColor(static_cast<int>(id)); };
  SignatureColors colors{color(row.color_Sign), color(row.color_Edge), color(row.color_Shadow),
                         color(row.color_Effect)};
  // Shadow and effect are drawn half transparent, whatever alpha the table gives.
  colors.shadow.a = colors.effect.a = 0.5f;
  return colors;
}

}  // namespace

UIColor GetColorByRankBG(int rank) {
  if (rank == 1) return {170, 141, 83};
  if (rank == 3) return {132, 68, 53};
  return rank == 2 ? CustomColor::Color_04 : CustomColor::Color_08;
}

UIColor GetColorPotentialGraTop(PotentialGrade grade) { return UIColor(GradientOf(grade).top); }
UIColor GetColorPotentialGraBottom(PotentialGrade grade) { return UIColor(GradientOf(grade).bottom); }

Color GetPlayStyleColor(PlayStyle style) {
  if (style < PlayStyle::RED || style > PlayStyle::YELLOW) return Color::Bytes(0, 0, 0, 0);
  // The colour ids of the styles must be consecutive and in style order: style 1 gets the id of
  // RED, style 2 the one after it.
  return ContentsColorTBL::GetColor(ToInt(ContentsColorData::Color_PlayStyle::RED) + ToInt(style) - 1);
}

std::optional<SignatureColors> GetPlayerSignatureColor(int rank) {
  // Rank 0 is an expected case and returns without the error that a missing row logs.
  if (rank == 0) return {};
  if (auto* row = PlayerDefineSignatureColorTBL::GetData(rank)) return SignatureColorsOf(*row);
  Debug::LogErrorFormat("Signature is not Exist...!!! Player Rank - {0}", rank);
  return {};
}

std::optional<SignatureColors> GetAwakeningSignatureColor() {
  if (auto* row = ManageAwakeDefineTBL::data()) return SignatureColorsOf(*row);
  return {};
}

}  // namespace Manage::Utility
