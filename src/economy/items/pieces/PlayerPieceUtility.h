#pragma once

#include "economy/items/pieces/PieceGrade.h"

class Picture;

namespace PlayerPieceUtility {

std::string GetItemSpriteName(PieceGrade grade);
void ShowIcon(const Ref<Picture>& picture, PieceGrade grade);
/// 0 for no grade.
StringId GetNameStringID(PieceGrade grade);
/// How many pieces of that grade the user has.
int GetPlayerPieceCount(PieceGrade grade);

}  // namespace PlayerPieceUtility
