#pragma once

#include "cards/PlayerEnums.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

class PlayerBase;
class StaffBase;

/// Compares the stats of two cards. Each row marks the higher and the lower value with a colour.
class TeamManagePlayerStatCompareUI : public UIBase {
 public:
  struct StatCompareUI {
    void Apply(const Ptr<PlayerBase>& destPlayer, const Ptr<PlayerBase>& srcPlayer) const;
    void Apply(PlayerAddStat stat, int added) const;

    PlayerAddStat statType{};
    Ref<Label> label_DestStat, label_SrcStat, label_StatName;
    Ref<Sprite> sprite_DestBG, sprite_SrcBG;
    RECORD_FIELDS(statType, label_DestStat, sprite_DestBG, label_SrcStat, sprite_SrcBG, label_StatName)
  };

  void Describe(Fields& f) override { FIELD(uiStatCompare); }
  /// Either card may be missing.
  void Apply(const Ptr<PlayerBase>& destPlayer, const Ptr<PlayerBase>& srcPlayer, bool bPitcher);
  /// Shows what the staff member adds. One row stands for `B_LContact` and `B_RContact`, which are always equal.
  void Apply(const Ptr<StaffBase>& staff);

 private:
  std::array<StatCompareUI, 7> uiStatCompare;
};
