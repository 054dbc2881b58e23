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

/// Returns the local time `seconds` ago.
DateTime GetLocalTime(int seconds);

/// Whether members of this rank have the right.
bool IsAuth(ClubAuthority authType, ClubMemberLevel level);
/// Whether the signed-in user's rank has the right.
bool IsAuth(ClubAuthority authType);
/// Whether the user may accept those who ask to join their club.
bool AnswersRequests();
/// Returns how many members of the user's club hold this rank.
int GetAuthMemberCount(ClubMemberLevel level);
std::string GetAuthName(ClubMemberLevel auth);
std::string GetAuthImage(ClubMemberLevel auth);
void SetAuthImage(const Ref<Sprite>& sprite, ClubMemberLevel auth, bool bPixelPerfect = false);

// For an unknown id the pictures are null and the colour is white.
Ptr<Texture> GetEmblemIcon(int uID);
Ptr<Texture> GetEmblemBGSKin(int uID);
Color GetEmblemBGColor(int uID);

std::string GetJoinTypeName(JoinType type);
std::string GetAccessTypeName(AccessType type);

/// Writes "3/6", with the page brighter than the number of pages. Pages count from 1.
std::string GetPageText(int page, int pageCount);
/// Writes "12th", or that the club is unranked.
std::string GetRankingText(int ranking);
/// Returns the experience that it takes from this level to the next; 0 at the highest level.
int64_t GetExpForNextLevel(int curLevel);
/// Returns the experience that the club has gained since it reached its level.
int64_t GetExpInLevel(const ClubBase& club);

/// Returns by how much the club's active buff of this kind changes the value; 0 without such a buff.
int64_t CalcBuff_Discount(int64_t originVal, ClubBuffType type);

}  // namespace Club::Utility
