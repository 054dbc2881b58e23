#pragma once

#include "app/helpers/ExpireTimer.h"

class Texture;

/// A picture that advertises an offer when the user enters a scene, and leads to another screen.
struct BannerData {
  bool isExpire() const { return expireTimer.isExpire(); }
  /// The name of the picture in the user's language; empty without a picture.
  std::string textureName() const;
  /// Null without a picture.
  Ptr<Texture> GetTexture() const;

  int uIDx = 0;
  std::string bannername;
  /// Two links (`AppMove`): to the scene in which the banner may open, and to the screen to which it leads.
  int16_t openSceneCode = 0, openSceneSubCode = 0, moveSceneCode = 0, moveSceneSubCode = 0;
  ExpireTimer expireTimer;
};

/// A sale with an end time, shown on the bottom bar or the main menu.
struct BannerSpacialData {
  NESTED_ENUM(E_BANNER_TYPE, int, E_BIG_SALE, E_ROSTER_PACK)

  E_BANNER_TYPE type = E_BANNER_TYPE::E_BIG_SALE;
  ExpireTimer expireTimer;
  /// Despite its name, the discount in percent; empty or "0" without one.
  std::string titleName;
  int itemID = 0;
};
