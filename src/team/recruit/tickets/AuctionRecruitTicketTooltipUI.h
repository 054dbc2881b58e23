#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// Shows, while its button is held, how many premium tickets the players of each overall cost.
class AuctionRecruitTicketTooltipUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 protected:
  void OnDisable() override { OnReleaseTip(); }

 private:
  void OnPressTip() { object_MainGroup->SetActive(true); }
  void OnReleaseTip();

  Ref<Object> object_MainGroup;
  std::vector<Ref<Label>> label_Grade, label_Point;
};
