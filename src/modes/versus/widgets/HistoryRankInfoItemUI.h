#pragma once

#include "engine/scene/FieldList.h"
#include "ui/screens/UIBase.h"
#include "ui/screens/UIUtil.h"

/// One of the rewards that a place in the ranking earns.
// Partial: only the rank badge.
class HistoryRankInfoItemUI : public UIBase {
 public:
  struct RankInfoUI {
    /// No name hides it.
    void Apply(std::string_view spriteName) const {
      UIUtil::SetActive(goItemRoot, !spriteName.empty());
      if (spriteName.empty()) return;
      UIUtil::SetActive(UIUtil::SetSprite(sprite_Item, spriteName), true);
      UIUtil::SetLabel(label_Item, StringId{900151});
    }

    Ref<Object> goItemRoot;
    Ref<Sprite> sprite_Item;
    Ref<Label> label_Item;
    RECORD_FIELDS(goItemRoot, sprite_Item, label_Item)
  };

  void Describe(Fields& f) override { FIELD(uiRankInfo); }

  RankInfoUI uiRankInfo;
};
