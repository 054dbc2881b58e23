/*
 * Answers small questions for the club's screens: rights and rank names, emblem pictures, display
 * texts, progress to the next level and the effect of buffs. Table lookups fall back to a neutral
 * value when there is no row. Functions about the signed-in user read ClubManager, so they reflect
 * what the latest answers stored there.
 */
#include "social/club/ClubUtility.h"

#include "app/assets/AssetLoader.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Sprite.h"
#include "social/club/ClubManager.h"
#include "social/club/create/ClubEmblemBackColorTBL.h"
#include "social/club/create/ClubEmblemBackSkinTBL.h"
#include "social/club/create/ClubEmblemDesignTBL.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "social/club/progress/ClubLevelUpTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ClubBuffTBL.h"

namespace Club::Utility {

DateTime GetLocalTime(int seconds) { return DateTime::Now() - TimeSpan::FromSeconds(seconds); }

bool IsAuth(ClubAuthority authType, ClubMemberLevel level) { return ClubAuthorityTBL::IsAuthority(level, authType); }

bool IsAuth(ClubAuthority authType) { return IsAuth(authType, ClubManager::Inst().myMemberInfo->authLevel); }

bool AnswersRequests() {
  // The right alone isn't enough, since only a Signup club leaves requests to its members.
  return IsAuth(ClubAuthority::isJoinConfirm) && ClubManager::Inst().clubBase().joinType == JoinType::Signup;
}

int GetAuthMemberCount(ClubMemberLevel level) { return ClubManager::Inst().members().GetAuthLevelCount(level); }

std::string GetAuthName(ClubMemberLevel auth) {
  const ClubAuthData* rank = ClubAuthorityTBL::GetData(auth);
  return rank ? Text(rank->nameID).str() : std::to_string(ToInt(auth));
}

std::string GetAuthImage(ClubMemberLevel auth) {
  const ClubAuthData* rank = ClubAuthorityTBL::GetData(auth);
  return rank ? rank->iconName : "-";
}

void SetAuthImage(const Ref<Sprite>& sprite, ClubMemberLevel auth, bool bPixelPerfect) {
  std::string image = GetAuthImage(auth);
  if (!sprite || image.empty()) return;
  // An atlas that the sprite already has is kept.
  if (!sprite->atlas) sprite->atlas = AppAtlas::Utility::GetUIAtlas("A_ClubAuthIcon");
  UIUtil::SetSprite(sprite, image, bPixelPerfect);
}

Ptr<Texture> GetEmblemIcon(int uID) {
  const EmblemDesignData* icon = ClubEmblemDesignTBL::GetData(uID);
  return icon ? AssetLoader::LoadAsset<Texture>("Texture/Club/Emblem/" + icon->rescName) : nullptr;
}

Ptr<Texture> GetEmblemBGSKin(int uID) {
  const EmblemBackSkinData* skin = ClubEmblemBackSkinTBL::GetData(uID);
  return skin ? AssetLoader::LoadAsset<Texture>("Texture/Club/BackGround/" + skin->rescName) : nullptr;
}

Color GetEmblemBGColor(int uID) {
  const EmblemBackColorData* row = ClubEmblemBackColorTBL::GetData(uID);
  return row ? row->color : Color::White();
}

std::string GetJoinTypeName(JoinType type) {
  constexpr std::array kNames{970013, 970014, 970257};
  // Max (3) and All (100) lie beyond the three names and give an empty text.
  return HasIndex(kNames, ToInt(type)) ? Manage::Utility::GetString(At(kNames, type)) : "";
}

std::string GetAccessTypeName(AccessType type) {
  constexpr std::array kNames{970030, 970031};
  return HasIndex(kNames, ToInt(type)) ? Manage::Utility::GetString(At(kNames, type)) : "";
}

// Page 3 of 6 becomes "[E6E6E6]3[-][828799]/6[-]", where the slash shares the colour of the page
// count.
std::string GetPageText(int page, int pageCount) { return Format("[E6E6E6]{0}[-][828799]/{1}[-]", page, pageCount); }

std::string GetRankingText(int ranking) {
  constexpr StringId kUnranked{970501}, kPlace{970146};
  return ranking < 1 ? Manage::Utility::GetString(kUnranked) : Manage::Utility::GetStringFormat(kPlace, ranking);
}

int64_t GetExpForNextLevel(int curLevel) {
  // A row holds the cost of reaching its own level, so level 3 looks at row 4.
  const ClubLevelUpData* next = ClubLevelUpTBL::Find(curLevel + 1);
  return next ? next->levelUpExp : 0;
}

int64_t GetExpInLevel(const ClubBase& club) {
  const ClubLevelUpData* level = ClubLevelUpTBL::Find(club.level);
  // clubExp is a running total: with 1200 altogether and 1000 needed to reach the current level,
  // 200 remain. Without a row the total is returned.
  return club.clubExp - (level ? level->accLevelupExp : 0);
}

int64_t CalcBuff_Discount(int64_t originVal, ClubBuffType type) {
  constexpr int kPercentage = 1;
  const ClubBuffData* buff =
      ClubManager::Inst().isJoin() ? ClubManager::Inst().buffs().GetBuffSlotByType(type) : nullptr;
  if (!buff) return 0;
  // A buff that isn't a percentage counts with its fixed value, whatever originVal is.
  if (buff->buffEffType != kPercentage) return buff->buffValue;
  double share = double(originVal) * buff->buffValue * 0.01;
  // Fractions are cut off: 10 percent of 255 is 25.5 and gives 25. For Enchant_Satfy a share
  // between 0 and 1 counts as 1, so 5 percent of 10 gives 1 instead of 0.
  return type == ClubBuffType::Enchant_Satfy && share > 0 && share < 1 ? 1 : int64_t(share);
}

}  // namespace Club::Utility
