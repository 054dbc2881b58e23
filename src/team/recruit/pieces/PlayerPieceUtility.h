#pragma once

#include "team/recruit/pieces/PieceGrade.h"

class Picture;

namespace PlayerPieceUtility {

std::string GetItemSpriteName(PieceGrade grade);
void ShowIcon(const Ref<Picture>& picture, PieceGrade grade);
/// The name of the grade; 0 for an unknown one.
StringId GetNameStringID(PieceGrade grade);
/// For instance "3 / 27"; a dash if `needed` is 0.
std::string OfNeeded(int count, int needed);
/// How many pieces of that grade the user has.
int GetPlayerPieceCount(PieceGrade grade);

}  // namespace PlayerPieceUtility
