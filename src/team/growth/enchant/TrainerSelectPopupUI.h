#pragma once

#include "ui/screens/UIBase.h"

class EventDiscount;
class Label;
class TrainerItem;
struct EnchantTrainerData;

/// Lets the user choose a trainer, or none. A trainer is an item that raises the chance of the next enchant.
class TrainerSelectPopupUI : public UIBase {
 public:
  /// Grade 0 stands for no trainer, and so does a null row in the callback.
  static Ref<TrainerSelectPopupUI> Open(uint8_t selectedTrainerGrade, Callback<const EnchantTrainerData*> onClickOk);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void Apply();
  void OnClickTrainer(uint8_t grade);
  void OnClickOk();
  void OnClickCancel() { Close(); }
  void OnClick_MoveToShop();

  /// One item for each grade, from 1.
  std::vector<Ref<TrainerItem>> trainerSlotUI;
  Ref<EventDiscount> go_Event;
  Ref<Label> label_TrainerDesc;
  Callback<const EnchantTrainerData*> onClickOk;
  uint8_t grade_ = 0;
};
