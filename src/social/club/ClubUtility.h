#pragma once

#include "engine/base/Date.h"
#include "social/club/ClubTypes.h"

class Sprite;
class Texture;
enum class ClubBuffType : int;

namespace Club {
struct ClubBase;
}

namespace Club::Utility {

/// The local time that many seconds ago.
DateTime GetLocalTime(int seconds);

/// Whether that rank has the right.
bool IsAuth(ClubAuthority authType, ClubMemberLevel level);
/// The same for the signed-in user.
bool IsAuth(ClubAuthority authType);
/// Whether he takes in those who ask his club for it.
bool AnswersRequests();
/// How many of the user's club hold that rank.
int GetAuthMemberCount(ClubMemberLevel level);
std::string GetAuthName(ClubMemberLevel auth);
std::string GetAuthImage(ClubMemberLevel auth);
void SetAuthImage(const Ref<Sprite>& sprite, ClubMemberLevel auth, bool bPixelPerfect = false);

// No picture, or white, for an unknown id.
Ptr<Texture> GetEmblemIcon(int uID);
Ptr<Texture> GetEmblemBGSKin(int uID);
Color GetEmblemBGColor(int uID);

std::string GetJoinTypeName(JoinType type);
std::string GetAccessTypeName(AccessType type);

/// "3/6", the page brighter than their number. Pages count from 1.
std::string GetPageText(int page, int pageCount);
/// "12th", or that the club is unranked.
std::string GetRankingText(int ranking);
/// Experience, from the level before; 0 for a club that is at its highest level.
int64_t GetExpForNextLevel(int curLevel);
/// What the club has gained since its level began.
int64_t GetExpInLevel(const ClubBase& club);

/// What the club's buff of that kind adds to the value, or takes off it; 0 without one.
int64_t CalcBuff_Discount(int64_t originVal, ClubBuffType type);

}  // namespace Club::Utility
