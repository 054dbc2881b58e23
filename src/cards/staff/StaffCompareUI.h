/*
 * One component holds two equal sets of widgets, and a single `SetInfo` fills both.
 */
#pragma once

#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/TeamManagePlayerStatCompareUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"

namespace TeamManage {
class SetInfo;
}

/// Compares a staff member of the roster with the one who is to replace them.
class StaffCompareUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& info);

 private:
  // The widgets of one side. Its own field list lets the component list each side as a single
  // field.
  struct InfoUI {
    // `staff` must not be null; the outer `Apply` checks both cards before it calls this.
    void Apply(const Ptr<StaffBase>& staff, int rosterNo, bool isDH) const;

    Ref<StaffCardUI> frontCard, backCard;
    Ref<TeamManagePlayerStatCompareUI> statUI;
    Ref<Sprite> sprite_PlayStyle;
    Ref<Label> label_PlayStyleCount, label_TeamEffect;
    RECORD_FIELDS(frontCard, backCard, statUI, sprite_PlayStyle, label_PlayStyleCount, label_TeamEffect)
  };

  InfoUI destInfoUI, srcInfoUI;
  Ref<Label> label_StaffChange;
};
