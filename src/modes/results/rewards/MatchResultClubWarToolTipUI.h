#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "modes/results/rewards/HeldToolTipUI.h"

/// Lists the points for the club war that a win, a hit and so on earn. They depend on the user's class in the versus
/// mode.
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
