#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct FriendData;

/// Who it is: what the rows of all friend lists begin with.
class FriendRowUI : public UIBase {
 public:
  void Describe(Fields& f) override;

 protected:
  void ShowUser(Ptr<FriendData> user);

  /// Shared with the list.
  Ptr<FriendData> data;

 private:
  Ref<Label> label_name;
  Ref<Sprite> sprite_logo, sprite_nation, sprite_teamColor;
};
