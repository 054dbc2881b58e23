#pragma once

#include "cards/PlayerEnums.h"
#include "ui/look/UIColor.h"

/// The fixed colours of ranks, potential grades, play styles and signatures.
namespace Manage::Utility {

struct SignatureColors {
  Color sign, edge, shadow, effect;
};

UIColor GetColorByRankBG(int rank);
UIColor GetColorPotentialGraTop(PotentialGrade grade);
UIColor GetColorPotentialGraBottom(PotentialGrade grade);
/// Transparent for no style.
Color GetPlayStyleColor(PlayStyle style);
/// Nothing for a rank without a signature.
std::optional<SignatureColors> GetPlayerSignatureColor(int rank);
std::optional<SignatureColors> GetAwakeningSignatureColor();

}  // namespace Manage::Utility
