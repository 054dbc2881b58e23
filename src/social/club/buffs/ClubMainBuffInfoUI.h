#pragma once

#include "ui/screens/UIBase.h"

class ClubBuffItemUI;

/// The slots with the club's buffs on its main screen; a tap opens the box in which members change them.
class ClubMainBuffInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();
  void OnOpenBuffBox();

 private:
  std::vector<Ref<ClubBuffItemUI>> lstItems;
};
