#pragma once

#include "app/helpers/ExpireTimer.h"

class Texture;

/// A picture that advertises an offer on entering a scene, and the screen it leads to.
struct BannerData {
  bool isExpire() const { return expireTimer.isExpire(); }
  /// Its picture in the user's language; empty without one.
  std::string textureName() const;
  /// Null without a picture.
  Ptr<Texture> GetTexture() const;

  int uIDx = 0;
  std::string bannername;
  /// Both are links: to the place where it may open, and to the one that it leads to.
  int16_t openSceneCode = 0, openSceneSubCode = 0, moveSceneCode = 0, moveSceneSubCode = 0;
  ExpireTimer expireTimer;
};

/// A sale with an end time, shown on the bottom bar or the main menu.
struct BannerSpacialData {
  NESTED_ENUM(E_BANNER_TYPE, int, E_BIG_SALE, E_ROSTER_PACK)

  E_BANNER_TYPE type = E_BANNER_TYPE::E_BIG_SALE;
  ExpireTimer expireTimer;
  /// The discount in percent; empty or "0" without one.
  std::string titleName;
  int itemID = 0;
};
