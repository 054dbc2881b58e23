#pragma once

#include "ui/screens/UIBase.h"

class EquipSetDetailInfoItemUI;
class Label;
class PlayerBase;
class Sprite;

/// Says whether a card wears enough pieces of any set of equipment to get the set's bonus. While held, it lists the
/// card's sets.
class EquipSetOnOffUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& player);

 private:
  void OnSetDetailOn();
  void OnSetDetailOff();
  void OnClickSetOnOff();

  Ref<Sprite> sprite_SetOnOff;
  Ref<Label> label_SetOnOff;
  Ref<Object> uiSetDetailView;
  /// One widget for each set that a card can wear at once.
  std::vector<Ref<EquipSetDetailInfoItemUI>> uiSetInfos;
  bool isSetEquip = false;
};
