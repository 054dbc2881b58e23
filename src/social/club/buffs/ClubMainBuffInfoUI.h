#pragma once

#include "ui/screens/UIBase.h"

class ClubBuffItemUI;

/// The buff slots in the club house; a tap opens the buff box.
class ClubMainBuffInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();
  void OnOpenBuffBox();

 private:
  std::vector<Ref<ClubBuffItemUI>> lstItems;
};
