#include "match/presentation/SituationText.h"

#include "app/text/TextUtility.h"

namespace Unit::Utility {

using Manage::Utility::GetString;

std::string GetResultFromSituationType(Match::GameSituationType res) {
  constexpr std::array kTexts{900351, 900352, 900353, 900368, 900354, 900355, 900356, 900357, 900358, 900359, 900360,
                              900393, 900361, 900362, 900363, 900396, 900364, 900365, 900366, 900372, 900371};
  return HasIndex(kTexts, ToInt(res)) ? GetString(kTexts[ToInt(res)]) : "-";
}

std::string GetResultFromSituationType(Match::GameSituationType res, int extraValue) {
  constexpr StringId kRunsBattedIn{900395};
  using enum Match::GameSituationType;
  constexpr std::array kHomeRuns{900388, 900389, 900390, 900391};
  if (res == HR && HasIndex(kHomeRuns, extraValue - 1)) return GetString(kHomeRuns[extraValue - 1]);

  constexpr std::array kBattingIn{HIT, HIT_2B, HIT_3B, BB, HBP, SF, SAC, GO, G_RO};
  std::string text = GetResultFromSituationType(res);
  if (std::ranges::count(kBattingIn, res) == 0) return text;
  return Format("{0} {1}", text, extraValue >= 1 ? Manage::Utility::GetStringFormat(kRunsBattedIn, extraValue) : "");
}

}  // namespace Unit::Utility
