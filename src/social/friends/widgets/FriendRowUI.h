#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct FriendData;

/// Shows a user's name, team and nation; the rows of all friend lists derive from it.
class FriendRowUI : public UIBase {
 public:
  void Describe(Fields& f) override;

 protected:
  void ShowUser(Ptr<FriendData> user);

  /// The user whom the row shows; `FriendManager` holds the same object.
  Ptr<FriendData> data;

 private:
  Ref<Label> label_name;
  Ref<Sprite> sprite_logo, sprite_nation, sprite_teamColor;
};
