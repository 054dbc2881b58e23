#pragma once

#include "cards/PlayerEnums.h"
#include "league/UnitEnum.h"
#include "ui/look/UIColor.h"

class Atlas;
class Picture;
class PlayerBase;
class Texture;
struct PlayerData;
struct PlayerDefineKindData;

namespace Card {

/// The art and short texts of a player card. An edition of the game can override some of them.
class CardAdjust {
 public:
  using Size = UnitEnum::Size;
  using CardKind = UnitEnum::CardKind;

  virtual ~CardAdjust() = default;

  virtual Ptr<Atlas> GetPlayerCardIconAtlas() const;
  virtual Ptr<Atlas> GetPlayerCardBGAtlas() const;
  virtual Ptr<Atlas> GetPlayerCardBackBGAtlas() const;
  virtual Ptr<Atlas> GetPlayerCardIconAtlas_32() const;
  /// Gives the icon atlas to every sprite below `root` that lacks an atlas.
  virtual void AllSetPlayerCardIconAtlas(const Ref<Object>& root) const;

  virtual Ref<Picture> SetPlayerPhoto(const Ref<Picture>& picture, Size size, const PlayerBase& card) const;
  virtual Ref<Picture> SetPlayerPhoto(const Ref<Picture>& picture, Size size, int playerID) const;
  /// The player's photo, or a silhouette that throws or bats with the same hand.
  virtual Ptr<Texture> GetCardTexture(Size size, const PlayerBase& card) const;

  virtual std::string GetPlayerYearAndName(const PlayerData* data) const;
  virtual UIColor GetPlayerNameOutLineColor(const PlayerBase& card, bool isFront) const;
  virtual std::string GetYearText(const PlayerData* data) const;
  virtual std::string GetYearIcon(const PlayerData* data, Size size, bool isAwakening) const;
  virtual std::string GetOverallText(const PlayerBase* card) const;

  virtual std::string GetFrontBG(const PlayerBase& card, bool isSmall) const;
  virtual std::string GetBackBG(const PlayerBase& card) const;
  virtual std::string GetBorderBG(const PlayerBase& card, bool isSmall) const;
  virtual std::string GetResorcePath_EffectEnchantBg(CardKind face) const;
  virtual std::string GetResorcePath_EffectEnchantBorder(CardKind face) const;
  virtual std::string GetResorcePath_EffectCardBG(const PlayerDefineKindData* kind, CardKind face) const;

  // The overloads with a card call those with values.
  virtual std::string GetEnchantText(const PlayerBase& card) const;
  virtual std::string GetEnchantText(int enchant) const;
  virtual std::string GetEnchantBorderName(const PlayerBase* card, Size size) const;
  virtual std::string GetEnchantBorderName(int enchant, Size size, bool isRental, bool isMyPlayer) const;
  virtual std::string GetEnchantBG(const PlayerBase& card, Size size) const;
  virtual std::string GetEnchantBG(int enchant, Size size, bool isRental) const;
  virtual std::string GetLockIconName(const PlayerBase& card, bool isSmall) const;
  virtual std::string GetLockIconName(bool isLock, bool isSmall) const;

  virtual std::string GetHandText(const PlayerBase& card) const;
  virtual std::string GetBattingOrder(bool isPitcher, int slotIndex) const;
  virtual std::string GetConditionIcon(ConditionState condition) const;
  virtual std::string GetMonthlyNo(int month) const;

 protected:
  struct Silhouettes {
    std::string_view rightArm, leftArm, rightBat, leftBat;
  };
  static Ptr<Texture> LoadPhoto(const PlayerBase& card, const Silhouettes& silhouettes);
};

}  // namespace Card
