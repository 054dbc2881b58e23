#include "social/club/ClubUtility.h"

#include "app/assets/AssetLoader.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Sprite.h"
#include "social/club/ClubManager.h"
#include "social/club/buffs/ClubBuffTBL.h"
#include "social/club/create/ClubEmblemBackColorTBL.h"
#include "social/club/create/ClubEmblemBackSkinTBL.h"
#include "social/club/create/ClubEmblemDesignTBL.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

namespace Club::Utility {

DateTime GetLocalTime(int seconds) { return DateTime::Now() - TimeSpan::FromSeconds(seconds); }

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

int64_t CalcBuff_Discount(int64_t originVal, ClubBuffType type) {
  constexpr int kPercentage = 1;
  const ClubBuffData* buff =
      ClubManager::Inst().isJoin() ? ClubManager::Inst().buffs().GetBuffSlotByType(type) : nullptr;
  if (!buff) return 0;
  if (buff->buffEffType != kPercentage) return buff->buffValue;
  double share = double(originVal) * buff->buffValue * 0.01;
  return type == ClubBuffType::Enchant_Satfy && share > 0 && share < 1 ? 1 : int64_t(share);
}

}  // namespace Club::Utility
