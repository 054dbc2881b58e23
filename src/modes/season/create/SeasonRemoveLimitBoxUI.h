#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// Offers to spend items to end the wait for a new season. If the user agrees, it raises
/// `RefreshType::Season_Remove_Limit`.
class SeasonRemoveLimitBoxUI : public UIBase {
 public:
  static void Open();

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;

 private:
  void SetItemInfo();
  void OnOk();
  void OnClose() { SetActive(false); }

  Ref<Label> label_ItemInfo;
  Ref<Object> goItem;
};
