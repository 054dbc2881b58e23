#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "modes/results/rewards/HeldToolTipUI.h"

/// The club war points that each kind of result earns in the user's versus class.
class MatchResultClubWarToolTipUI : public HeldToolTipUI {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  struct ClubWarToolTipRecord {
    Ref<Label> label_RecordType, label_PointValue;
    RECORD_FIELDS(label_RecordType, label_PointValue)
  };

  std::vector<ClubWarToolTipRecord> lstClubWarRecord;
};
