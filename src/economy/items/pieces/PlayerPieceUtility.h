#pragma once

#include "economy/items/pieces/PieceGrade.h"

class Picture;

namespace PlayerPieceUtility {

std::string GetItemSpriteName(PieceGrade grade);
void ShowIcon(const Ref<Picture>& picture, PieceGrade grade);
/// 0 for no grade.
StringId GetNameStringID(PieceGrade grade);
/// "3 / 27", or a dash for a grade that is not needed.
std::string OfNeeded(int count, int needed);
/// How many pieces of that grade the user has.
int GetPlayerPieceCount(PieceGrade grade);

}  // namespace PlayerPieceUtility
