#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"

class CardUI;
class PlayerBase;
class Sprite;
class ToolTip;

/// A card with its seven stats without and with its training, and the training bonus of its kind.
class PlayerTrainingInfoUI : public Component {
 public:
  /// In layouts `titleText` is the string id of the heading.
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& player);

  /// Called with the card's unique id when the user deselects it. Where this is not set, the card cannot be deselected.
  Callback<int> onReleaseCardItem;

 private:
  struct StatRow {
    Ref<Label> label_Name, label_Value, label_Trained;
    RECORD_FIELDS(label_Name, label_Value, label_Trained)
  };

  void SetPlayerCardInfo(const Ptr<PlayerBase>& player);
  void SetTrainingStatInfo(const PlayerBase& player);
  void SetBonusStatInfo(const PlayerBase& player);

  StringId titleText{925641};
  Ref<Label> label_Title, label_BDesc;
  Ref<CardUI> card;
  Ref<Object> go_Release;
  std::vector<StatRow> statInfo;
  Ref<Sprite> sprite_Bonus;
  Ref<ToolTip> toolTip;
};
