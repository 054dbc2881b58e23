#pragma once

#include "economy/items/widgets/ItemUnitUX.h"
#include "ui/boxes/PopupUI.h"

class BandButtonUI;
class CollectionData;
class GameObjectPool;
class Label;
class Picture;
class ProgressBar;
class ScrollView;

/// The cards that a theme of the collection book asks for, and its reward.
class CollectionDetailBoxUI : public PopupUI {
 public:
  static void Open(const CollectionData& data, Callback<int> rewardAction);
  /// Redraws the box if it is open.
  static void Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  void OnReward();

 private:
  void Apply(const CollectionData& data);
  /// Also called when the market has sent its prices.
  void RefreshUIs();
  void ShowProgress(const CollectionData& data);
  void ShowCards(const CollectionData& data);

  Unit::ItemUnitUX unit_ItemUX;
  Ref<Label> label_ItemName, label_curValue, label_maxValue, label_Collecting, label_Complete, label_Title;
  Ref<ProgressBar> progress_Gauge;
  Ref<BandButtonUI> button_BandButton;
  Ref<Picture> texture_Logo;
  Ref<ScrollView> scroll;
  Ref<Object> cardTemplate;
  Ref<GameObjectPool> pool;
  Callback<int> rewardAction;
  int themeID = 0;
};
