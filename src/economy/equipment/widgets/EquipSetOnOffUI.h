#pragma once

#include "ui/screens/UIBase.h"

class EquipSetDetailInfoItemUI;
class Label;
class PlayerBase;
class Sprite;

/// Says whether a card has reached the effect of a set. Held down, it lists them.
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
  /// One for each set that fits on a card.
  std::vector<Ref<EquipSetDetailInfoItemUI>> uiSetInfos;
  bool isSetEquip = false;
};
