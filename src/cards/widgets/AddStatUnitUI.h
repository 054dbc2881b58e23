#pragma once

#include "cards/widgets/PlayerStatUI.h"
#include "engine/ui/Sprite.h"

namespace PlayerEquipManage {
struct SetInfo;
}

/// Shows what one stat would be with the chosen equipment.
struct StatAddUI {
  void SetType(UnitEnum::PlayerStat stat) { statType = stat; }
  void Apply(const Ptr<PlayerBase>& selected, const Ptr<PlayerBase>& changed) const;
  void Reset() const { SetActive(false); }
  void SetActive(bool value) const;

  UnitEnum::PlayerStat statType{};
  Ref<Label> label_AddStat;
  Ref<Sprite> sprite_ArrowIcon;
  RECORD_FIELDS(statType, label_AddStat, sprite_ArrowIcon)
};

/// A card's stats, and beside them what they would be with the chosen equipment.
class AddStatUnitUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(uiPlayerStat, uiStatAdd); }
  void Init() override;
  void Apply(const PlayerEquipManage::SetInfo& info);
  bool isValidStatAdd() const { return true; }

  Ref<Unit::PlayerStatUI> uiPlayerStat;
  std::vector<StatAddUI> uiStatAdd;
  Bit32Flag noneEquipFlag, addEquipFlag;

 protected:
  void OnCreate() override { Init(); }

 private:
  void SetPlayerStat(const Ptr<PlayerBase>& card);
  void SetStatAdd(const PlayerEquipManage::SetInfo& info);
};
