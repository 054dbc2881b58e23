#pragma once

#include "ui/screens/UIBase.h"

class Picture;
class Sprite;
class Texture;

/// A picture or a colour to choose for an emblem.
class ClubCreateBoxEmblemListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ShowPicture(int id, const Ptr<Texture>& picture, bool isChosen);
  /// Shows the picture in grey unless it is active.
  void SetTextureColor(bool isActive);
  void ShowColor(int id, Color color, bool isChosen);
  void OnClick();

  Callback<int> onClick;

 private:
  Ref<Picture> texture_Icon;
  Ref<Sprite> sprite_Color, sprite_Select;
  int uID = 0;
};
