#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Picture.h"
#include "ui/screens/UIBase.h"

struct EmoticonData;

/// The button that sends one emoticon.
class GameEmoticonItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows this emoticon; null hides the button.
  void Apply(const EmoticonData* data);
  void OnClickEvent() { onClickItem(emoticonID); }
  void OnClickSound();

  Callback<int> onClickItem;
  int emoticonID = 0;

 private:
  Ref<Picture> texture_Icon;
};
