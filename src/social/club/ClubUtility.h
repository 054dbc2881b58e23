#pragma once

#include "engine/base/Date.h"
#include "social/club/ClubTypes.h"

class Sprite;
class Texture;
enum class ClubBuffType : int;

namespace Club::Utility {

/// The local time that many seconds ago.
DateTime GetLocalTime(int seconds);

std::string GetAuthName(ClubMemberLevel auth);
std::string GetAuthImage(ClubMemberLevel auth);
void SetAuthImage(const Ref<Sprite>& sprite, ClubMemberLevel auth, bool bPixelPerfect = false);

// No picture, or white, for an unknown id.
Ptr<Texture> GetEmblemIcon(int uID);
Ptr<Texture> GetEmblemBGSKin(int uID);
Color GetEmblemBGColor(int uID);

/// What the club's buff of that kind adds to the value, or takes off it; 0 without one.
int64_t CalcBuff_Discount(int64_t originVal, ClubBuffType type);

}  // namespace Club::Utility
